import { escapeHtml } from '#/core/helpers/escapeHtml';
import { t } from '#/core/i18n/I18n';
import { TrashIcon } from '#/core/icons/TrashIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMHeader } from '#/core/sharedComponents/text/LMHeader';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s } from '#/core/styles/tachyons';
import { SEND_RESET_LINK_REQUEST } from '#/features/comingIn/auth/actions';
import { getIsResetLinkSent } from '#/features/comingIn/auth/selectors';
import type { ResetLinkRequest } from '#/features/comingIn/auth/types';
import { EmailHint } from '../components/EmailHint';
import { EnvelopeIcon } from '../components/EnvelopeIcon';
import { StoppedLogin } from '../components/StoppedLogin';

interface Props {
  isMobileLogin?: boolean;
  request: ResetLinkRequest;
}

const ICON_SIZE = 24;

/** The account is safe only with a new password. */
export const PasswordResetRequiredContainer = ({ isMobileLogin = false, request }: Props) => {
  const dispatch = useAppDispatch();
  const isSent = useAppSelector(getIsResetLinkSent);
  const isSending = useIsLoading(SEND_RESET_LINK_REQUEST, true);
  const send = () => {
    if (!isSending) dispatch({ type: SEND_RESET_LINK_REQUEST, request });
  };
  const getBody = (id: string) =>
    isMobileLogin
      ? t(`login.passwordResetRequired.${id}ForPhoneLogin`)
      : t(`login.passwordResetRequired.${id}`, { email: escapeHtml(request.consumerEmail ?? '') });

  if (!isSent) {
    return (
      <StoppedLogin
        button={
          <LMButton
            semiRounded
            type="transparent-dark"
            I18nId="login.passwordResetRequired.send"
            loading={isSending}
            onPress={send}
          />
        }
      >
        <LMHeader headerStyle={s.f3}>{t('login.passwordResetRequired.heading')}</LMHeader>
        <LMHtmlText html={getBody('body')} containerStyle={s.mt3} />
      </StoppedLogin>
    );
  }
  return (
    <StoppedLogin
      button={
        <LMButton
          semiRounded
          type="primary-dark"
          I18nId="login.passwordResetRequired.back"
          onPress={NavigationService.goBack}
        />
      }
    >
      <LMHeader headerStyle={s.f3}>{t('login.passwordResetRequired.checkEmail')}</LMHeader>
      <LMHtmlText html={getBody('sentBody')} containerStyle={s.mt3} />
      <LMText I18nId="login.passwordResetRequired.secondaryBody" style={[s.f5, s.b, s.mt4]} />
      <EmailHint icon={<TrashIcon style={{ width: ICON_SIZE, height: ICON_SIZE }} />}>
        <LMText I18nId="login.passwordResetRequired.trash" style={s.f5} />
      </EmailHint>
      <EmailHint icon={<EnvelopeIcon size={ICON_SIZE} />}>
        <LMText I18nId="login.passwordResetRequired.tryTo" style={s.f5}>
          <LMText
            I18nId="login.passwordResetRequired.sendAgain"
            accessibilityRole="link"
            onPress={send}
            style={[s.f5, s.b, s.underline]}
          />
          .
        </LMText>
      </EmailHint>
    </StoppedLogin>
  );
};
