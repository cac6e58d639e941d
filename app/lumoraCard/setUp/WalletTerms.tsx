import { t } from '../../i18n/I18n';
import { getActiveLumoraCardName } from '../../membership/activeMemberSelectors';
import { NavigationService } from '../../navigation/NavigationService';
import { SmallPrint } from '../../preApprovals/SmallPrint';
import { useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';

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
