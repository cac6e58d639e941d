import { t } from '#/core/i18n/I18n';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMCodeInput } from '#/core/sharedComponents/codes/LMCodeInput';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { useVerificationCode } from '#/features/comingIn/login/useVerificationCode';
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
