import { settings } from '#/core/config/settings';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import { InlineLink } from '#/core/sharedComponents/text/InlineLink';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { OrderId } from '../../types';
import { isKnownReason } from '../reasons';

interface Props {
  /** The back-end's code. */
  error?: string;
  orderId?: OrderId | null;
}

export const PaymentReschedulingUnavailableNew = ({ error }: Props) => {
  return (
    <StepPage
      titleId="orders.paymentReschedulingUnavailable.uhoh"
      button={
        <LMButton
          buttonV2
          semiRounded
          I18nId="orders.paymentReschedulingUnavailable.backToOrder"
          onPress={NavigationService.returnToOrderScreen}
        />
      }
    >
      <LMText I18nId="orders.paymentReschedulingUnavailable.subheader" style={[s.f4, s.b, s.mb2]} />
      {isKnownReason(error) ? (
        <LMText style={s.f5}>
          {t(`orders.reschedulingErrors.${error}`, { appName: settings.appName })}{' '}
          {t('orders.paymentReschedulingUnavailable.moreInfo')}{' '}
          <InlineLink
            I18nId="orders.paymentReschedulingUnavailable.seeFaqs"
            onPress={() => NavigationService.navigate('paymentReschedulingHelpWebView')}
          >
            .
          </InlineLink>
        </LMText>
      ) : (
        <LMText I18nId="orders.paymentReschedulingUnavailable.somethingWentWrong" style={s.f5} />
      )}
    </StepPage>
  );
};
