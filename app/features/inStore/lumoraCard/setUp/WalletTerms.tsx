import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { SmallPrint } from '#/core/sharedComponents/text/SmallPrint';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getActiveLumoraCardName } from '#/features/rewards/membership/activeMemberSelectors';

/** The targets of the text's links. */
const WalletTermsLink = { CardAgreement: 0, PaymentAuthorisation: 1, TermsOfService: 2 };

const handleTermsPress = (target: string) => {
  const link = Number.parseInt(target, 10);
  if (link === WalletTermsLink.PaymentAuthorisation)
    NavigationService.navigate('cardAgreementWebView', { anchor: 'payment-authorization' });
  else if (link === WalletTermsLink.CardAgreement)
    NavigationService.navigate('cardAgreementWebView');
  else NavigationService.navigate('termsWebView');
};

/** Only some countries have these terms. */
export const WalletTerms = ({ buttonName }: { buttonName: string }) => {
  const html = t('POS.card.addToWallet.directToWallet.termsAndConditions', {
    cardAgreementLink: WalletTermsLink.CardAgreement,
    termsAndConditionsLink: WalletTermsLink.TermsOfService,
    paymentAuthorisationLink: WalletTermsLink.PaymentAuthorisation,
    activeLMCardName: useAppSelector(getActiveLumoraCardName),
    buttonName,
    defaultValue: '',
  });
  return html ? (
    <SmallPrint
      html={html}
      onLinkPress={handleTermsPress}
      style={s.mt3}
      testID="directToWalletTerms"
    />
  ) : null;
};
