import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { requestVerificationCode } from '#/features/comingIn/auth/actions';
import { getAuthState } from '#/features/comingIn/auth/selectors';
import type { VerificationMethod } from '#/features/comingIn/auth/types';

interface Props {
  mobile?: string | null;
  email?: string | null;
  mobileLogin?: boolean;
}

/** Who logged in with a mobile number may not know the address. */
const hideLetters = (email: string) => `${email[0]}***${email.slice(4)}`;

/** Lets the consumer choose where the code of the second step goes. */
export const TwoFactorAuthPromptContainer = ({ mobile, email, mobileLogin }: Props) => {
  const dispatch = useAppDispatch();
  const { isPosting, isFetching, errorMessage, is2FAEmailAvailable } = useAppSelector(getAuthState);
  const hasEmail = is2FAEmailAvailable && Boolean(email);
  const hasChoice = Boolean(mobile) && hasEmail;
  const sendCode = (sendBy: VerificationMethod) => () =>
    dispatch(requestVerificationCode({ email: email ?? '', sendBy }));

  return (
    <LMLoadingContainer
      scroll
      isLoading={isPosting || isFetching}
      header={t('auth.twoFactorAuthPrompt.header')}
      style={pageMargins}
    >
      <LMText
        I18nId={hasChoice ? 'auth.twoFactorAuthPrompt.2faEmail' : 'auth.twoFactorAuthPrompt.2fa'}
        style={[s.f5, s.mt3, s.mb4]}
      />
      {mobile ? (
        <LMButton
          semiRounded
          type="primary-dark"
          I18nId="auth.twoFactorAuthPrompt.smsReset"
          interpolationValues={{ mobile }}
          onPress={sendCode('SMS')}
          testID="twofaSmsButton"
        />
      ) : null}
      {hasChoice ? (
        <LMText I18nId="auth.twoFactorAuthPrompt.or" style={[s.f5, s.tc, s.copyGray, s.mv3]} />
      ) : null}
      {email && hasEmail ? (
        <LMButton
          semiRounded
          type="primary-dark"
          I18nId="auth.twoFactorAuthPrompt.emailReset"
          interpolationValues={{ email: mobileLogin ? hideLetters(email) : email }}
          onPress={sendCode('EMAIL')}
          testID="twofaEmailButton"
        />
      ) : null}
      <LMErrorText style={s.mt4}>{errorMessage}</LMErrorText>
    </LMLoadingContainer>
  );
};
