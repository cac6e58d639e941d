import { t } from '../../i18n/I18n';
import { useVerificationCode } from '../../login/useVerificationCode';
import { LMBlueLink } from '../../sharedComponents/buttons/LMBlueLink';
import { LMCodeInput } from '../../sharedComponents/codes/LMCodeInput';
import { LMLoadingContainer } from '../../sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '../../sharedComponents/containers/pageMargins';
import { LMErrorText } from '../../sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';
import { passwordResetTokenCheck, requestPasswordReset } from '../actions';
import { getPasswordReset } from '../selectors';
import type { SendBy } from '../types';

interface Props {
  sendBy: SendBy;
  clearResetToken?: boolean;
}

/** Takes the code that allows a new password. */
export const PasswordResetCheckContainer = ({ sendBy, clearResetToken }: Props) => {
  const dispatch = useAppDispatch();
  const { resetEmail, errorMessage, isPosting, isFetching } = useAppSelector(getPasswordReset);
  const { code, changeCode } = useVerificationCode({
    check: resetToken => dispatch(passwordResetTokenCheck({ resetEmail, resetToken })),
    isToEmpty: Boolean(errorMessage || clearResetToken),
  });
  const channel = {
    sendBy: t(sendBy === 'EMAIL' ? 'passwordReset.check.email' : 'passwordReset.check.sms'),
  };
  return (
    <LMLoadingContainer
      isLoading={isPosting || isFetching}
      header={t('passwordReset.check.title')}
      subheader={t('passwordReset.check.subheader', channel)}
      style={pageMargins}
    >
      <LMCodeInput
        autoFocus
        value={code}
        handleChange={changeCode}
        testID="verifyCode"
        style={s.mv4}
      />
      <LMErrorText>{errorMessage}</LMErrorText>
      <LMBlueLink
        onPress={() => dispatch(requestPasswordReset({ sendBy, resetEmail }))}
        style={s.pv2}
      >
        {t('passwordReset.check.resendVerifyCode', channel)}
      </LMBlueLink>
    </LMLoadingContainer>
  );
};
