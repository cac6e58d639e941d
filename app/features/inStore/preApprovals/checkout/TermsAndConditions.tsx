import { memo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { useCardAmplitudeEvent } from '#/core/analytics/useCardAmplitudeEvent';
import { sentenceCase } from '#/core/helpers/strings';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { SmallPrint } from '#/core/sharedComponents/text/SmallPrint';
import { useAppSelector } from '#/core/state/hooks';
import {
  getActiveLumoraCardName,
  getShouldShowMemberActive,
} from '#/features/rewards/membership/activeMemberSelectors';
import { getCurrentPreApprovalSummary } from '../selectors';
import { payButtonText, type PayTextKey } from './payButtonText';

interface Props {
  payButtonTextSelector: PayTextKey;
  style?: StyleProp<TextStyle>;
}

/** The number is the link's address. */
const TermsLink = {
  InstallmentAgreement: 0,
  TermsAndCondition: 1,
  PaymentAuthorization: 2,
  CardAgreement: 3,
};

export const TermsAndConditions = memo(function TermsAndConditions({
  payButtonTextSelector,
  style,
}: Props) {
  const logEvent = useCardAmplitudeEvent();
  const summary = useAppSelector(getCurrentPreApprovalSummary);
  const isMember = useAppSelector(getShouldShowMemberActive);
  const activeLMCardName = useAppSelector(getActiveLumoraCardName);

  const openAgreement = (anchor: string | null) => {
    const url = summary?.purchasePaymentAgreementDocumentUrl || undefined;
    NavigationService.navigate('lumoraCardPPAContainer', {
      renderedPPAHtml: summary?.renderedHtml ?? undefined,
      renderedUrl: url && anchor ? `${url}#${anchor}` : url,
      anchor,
    });
  };

  const onLinkPress = (href: string) => {
    switch (Number.parseInt(href, 10)) {
      case TermsLink.InstallmentAgreement:
        return openAgreement(null);
      case TermsLink.PaymentAuthorization:
        return openAgreement('payment-authorization');
      case TermsLink.CardAgreement:
        return NavigationService.navigate('cardAgreementWebView', { plus: isMember });
      default:
        logEvent({ name: 'Clicked - In-Store Lumora Terms', properties: { category: 'Instore' } });
        return NavigationService.navigate('termsWebView');
    }
  };

  const html = t(
    isMember
      ? 'POS.card.lumoraCard.paymentAndTerms.tAndCs.crestCard'
      : 'POS.card.lumoraCard.paymentAndTerms.tAndCs.lmCard',
    {
      repayment: sentenceCase(t('repayment')),
      installmentAgreement: TermsLink.InstallmentAgreement,
      termsAndConditionLink: TermsLink.TermsAndCondition,
      paymentAuthorization: TermsLink.PaymentAuthorization,
      cardAgreementLink: TermsLink.CardAgreement,
      activeLMCardName,
      buttonText: payButtonText(payButtonTextSelector, activeLMCardName),
    },
  );
  return <SmallPrint html={html} onLinkPress={onLinkPress} style={style} />;
});
