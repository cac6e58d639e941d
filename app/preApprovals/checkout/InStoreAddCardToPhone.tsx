import { NavigationService } from '../../navigation/NavigationService';
import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { s } from '../../styles/tachyons';

export const InStoreAddCardToPhone = () => (
  <LMButton
    type="transparent-dark"
    semiRounded
    I18nId="POS.card.lumoraCard.paymentAndTerms.setUpCardOnPhoneText"
    onPress={() => NavigationService.navigate('lumoraCardAddToWallet')}
    style={s.mt2}
  />
);
