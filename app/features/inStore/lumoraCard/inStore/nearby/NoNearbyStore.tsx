/*
 * Tells the consumer that no store is near and offers the online shop instead. It takes no props
 * and reads no state, and its button goes straight to the stores screen.
 */
import { View } from 'react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

/**
 * Needs nothing from the component, so it is created once.
 */
const onStorePressed = () => NavigationService.navigate('stores');

export const NoNearbyStore = () => (
  <View style={[s.aic, s.ph4, s.pv4]} testID="noNearbyStore">
    <LMText
      accessibilityRole="header"
      I18nId="POS.card.inStore.noNearbyStore.title"
      style={[s.b, s.f4, s.tc]}
    />
    <LMText I18nId="POS.card.inStore.noNearbyStore.availability" style={[s.f6, s.tc, s.mt2]} />
    <LMButton
      I18nId="POS.card.inStore.noNearbyStore.shopOnlineStore"
      onPress={onStorePressed}
      semiRounded
      style={[s.mt4, s.ph4]}
      type="transparent-dark"
    />
  </View>
);
