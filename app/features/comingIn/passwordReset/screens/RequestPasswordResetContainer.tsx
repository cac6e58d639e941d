import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getSMSStatus } from '#/features/comingIn/smsAvailability/selectors';
import { requestPasswordReset } from '../actions';
import { getPasswordReset } from '../selectors';
import type { SendBy } from '../types';

interface Props {
  resetEmail?: string;
}

/** Lets the consumer choose where the code for a new password goes. */
export const RequestPasswordResetContainer = ({ resetEmail = '' }: Props) => {
  const dispatch = useAppDispatch();
  const { mobile, shouldDisableEmailVerification, errorMessage, isPosting, isFetching } =
    useAppSelector(getPasswordReset);
  const hasSms = useAppSelector(getSMSStatus);
  const hasEmail = !hasSms || !shouldDisableEmailVerification;
  const hasChoice = hasSms && hasEmail;
  const sendCode = (sendBy: SendBy) => () => dispatch(requestPasswordReset({ sendBy, resetEmail }));

  return (
    <LMLoadingContainer
      scroll
      isLoading={isPosting || isFetching}
      header={t('passwordReset.request.title')}
      style={pageMargins}
    >
      <LMText I18nId="passwordReset.request.instruction" style={[s.f5, s.mt3, s.mb4]}>
        {hasChoice ? ` ${t('passwordReset.request.select')}` : null}
      </LMText>
      {hasSms ? (
        <LMButton
          semiRounded
          type="primary-dark"
          I18nId="passwordReset.request.smsReset"
          interpolationValues={{ mobile }}
          onPress={sendCode('SMS')}
          testID="RestPasswordSMSButton"
        />
      ) : null}
      {hasChoice ? (
        <LMText I18nId="passwordReset.request.or" style={[s.f5, s.tc, s.copyGray, s.mv3]} />
      ) : null}
      {hasEmail ? (
        <LMButton
          semiRounded
          type="primary-dark"
          I18nId="passwordReset.request.emailReset"
          interpolationValues={{ email: resetEmail }}
          onPress={sendCode('EMAIL')}
          testID="RestPasswordEmailButton"
        />
      ) : null}
      <LMErrorText style={s.mt4}>{errorMessage}</LMErrorText>
    </LMLoadingContainer>
  );
};
