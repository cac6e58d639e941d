import { t } from '#/core/i18n/I18n';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMCodeInput } from '#/core/sharedComponents/codes/LMCodeInput';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import {
  request2FAVerificationCheck,
  requestVerificationCode,
} from '#/features/comingIn/auth/actions';
import { getAuthState } from '#/features/comingIn/auth/selectors';
import type { VerificationMethod } from '#/features/comingIn/auth/types';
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
        // Without a wait: the back-end limits how many codes it sends.
        onPress={() => dispatch(requestVerificationCode({ email, sendBy }))}
        testID="resendLink"
        style={s.pv2}
      >
        {t('auth.twoFactorAuthCheck.resendCode', {
          sendBy: t(sendBy === 'EMAIL' ? 'passwordReset.check.email' : 'passwordReset.check.sms'),
        })}
      </LMBlueLink>
      <LMErrorText style={s.mt3}>{errorMessage}</LMErrorText>
    </LMLoadingContainer>
  );
};
