import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { s } from '#/core/styles/tachyons';

export const InStoreAddCardToPhone = () => (
  <LMButton
    type="transparent-dark"
    semiRounded
    I18nId="POS.card.lumoraCard.paymentAndTerms.setUpCardOnPhoneText"
    onPress={() => NavigationService.navigate('lumoraCardAddToWallet')}
    style={s.mt2}
  />
);
