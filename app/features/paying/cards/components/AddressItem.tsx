import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { ChevronIcon } from '#/core/icons/ChevronIcon';
import { navigateToCardAddressSearch } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { getFormattedAddress } from '../selectors';

/** Shows the billing address of the card that is being added, and opens the search for another one. */
export const AddressItem = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const address = useAppSelector(getFormattedAddress);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => NavigationService.dispatch(navigateToCardAddressSearch())}
      style={[s.flx_row, s.aic, s.ba, s.br4, s.b__gray, s.ph3, s.pv2, style]}
    >
      <View style={s.flx_i}>
        <LMText I18nId="cards.cardForm.txtBillingAddress" style={[s.f7, s.darkGray]} />
        <LMText numberOfLines={2} style={s.f5}>
          {address}
        </LMText>
      </View>
      <ChevronIcon color={palette.gray70} size={sizes.h1} />
    </TouchableOpacity>
  );
};
