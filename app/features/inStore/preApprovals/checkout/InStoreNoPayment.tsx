import { View } from 'react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { FineDots } from '../FineDots';

export const InStoreNoPayment = () => (
  <>
    <View style={[s.ba, s.b__gray, s.br4, s.bg_accessory3, s.pa3, s.mt3]}>
      <LMText
        I18nId="POS.card.lumoraCard.noPaymentMethod.heading"
        accessibilityRole="header"
        style={[s.b, s.f5]}
      />
      <LMText I18nId="POS.card.lumoraCard.noPaymentMethod.content" style={[s.f6, s.mt1]} />
    </View>
    <FineDots style={s.mv3} />
    <View style={s.flx_i} />
    <LMButton
      type="primary-dark"
      semiRounded
      I18nId="POS.card.lumoraCard.noPaymentMethod.button"
      onPress={() => NavigationService.navigate('lumoraCardAddNewCard')}
    />
  </>
);
