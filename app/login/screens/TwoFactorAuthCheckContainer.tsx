import { request2FAVerificationCheck, requestVerificationCode } from '../../auth/actions';
import { getAuthState } from '../../auth/selectors';
import type { VerificationMethod } from '../../auth/types';
import { t } from '../../i18n/I18n';
import { LMBlueLink } from '../../sharedComponents/buttons/LMBlueLink';
import { LMCodeInput } from '../../sharedComponents/codes/LMCodeInput';
import { LMLoadingContainer } from '../../sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '../../sharedComponents/containers/pageMargins';
import { LMErrorText } from '../../sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';
import { useVerificationCode } from '../useVerificationCode';

interface Props {
  email: string;
  sendBy: VerificationMethod;
}

/** Takes the code of the second step of a login. */
export const TwoFactorAuthCheckContainer = ({ email, sendBy }: Props) => {
  const dispatch = useAppDispatch();
  const { isPosting, isFetching, errorMessage } = useAppSelector(getAuthState);
  const { code, changeCode } = useVerificationCode({
    check: typed => dispatch(request2FAVerificationCheck({ email, code: typed })),
    isToEmpty: Boolean(errorMessage),
  });
  return (
    <LMLoadingContainer
      scroll
      isLoading={isPosting || isFetching}
      header={t('auth.twoFactorAuthCheck.header')}
      subheader={t('auth.twoFactorAuthCheck.subHeader')}
      style={pageMargins}
    >
      <LMCodeInput
        value={code}
        handleChange={changeCode}
        autoFocus={code === ''}
        testID="verifyCode"
        style={s.mv4}
      />
      <LMBlueLink
        onPress={() => dispatch(requestVerificationCode({ email, sendBy }))}
        testID="resendLink"
        style={s.pv2}
      >
        {t('auth.twoFactorAuthCheck.resendCode', { sendBy: sendBy === 'EMAIL' ? 'email' : 'SMS' })}
      </LMBlueLink>
      <LMErrorText style={s.mt3}>{errorMessage}</LMErrorText>
    </LMLoadingContainer>
  );
};
