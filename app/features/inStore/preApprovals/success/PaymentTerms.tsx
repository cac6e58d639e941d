import { analyticsEventNames } from '#/core/analytics/eventNames';
import { useCardAmplitudeEvent } from '#/core/analytics/useCardAmplitudeEvent';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { SmallPrint } from '#/core/sharedComponents/text/SmallPrint';
import { s } from '#/core/styles/tachyons';

export const PaymentTerms = ({
  countryCode,
  ppaDocId,
}: {
  countryCode: string;
  ppaDocId: string;
}) => {
  const logEvent = useCardAmplitudeEvent();
  const hasAgreement = countryCode === 'US' && ppaDocId;
  // Not every market has such terms.
  const html = t(
    hasAgreement
      ? 'POS.card.lumoraCard.paymentSuccess.tAndCsPpaDoc'
      : 'POS.card.lumoraCard.paymentSuccess.tAndCs',
    { termsAndConditionLink: 'terms', defaultValue: '' },
  );

  const onLinkPress = () => {
    if (!hasAgreement) {
      NavigationService.navigate('termsWebView');
      return;
    }
    logEvent({ name: analyticsEventNames.VIEWED_PPA, properties: { category: 'Instore' } });
    NavigationService.navigate('lumoraCardPPAContainerWithHook', { ppaDocId });
  };

  return html ? <SmallPrint html={html} onLinkPress={onLinkPress} style={s.mt3} /> : null;
};
