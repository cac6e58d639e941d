/*
 * Shows a pressable box saying that only some locations take part; a press opens the explaining
 * bottom sheet and passes it the store's name.
 */
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';

import { InfoIconItalic } from '#/core/icons/InfoIconItalic';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

interface Props {
  /** The store's. */
  name?: string;
  style?: StyleProp<ViewStyle>;
}

const box: ViewStyle = { borderRadius: 12, backgroundColor: palette.accessory3 };

/**
 * The caller's style comes last, so it can override the box's own look. A missing name is sent on
 * as an empty string, not as undefined.
 */
export const SelectLocationsOnlyMessage = ({ name = '', style }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={() => NavigationService.navigate('selectLocationsOnlyBottomSheet', { name })}
    style={[s.flx_row, s.aic, s.pa3, box, style]}
  >
    <LMText
      I18nId="POS.card.inStore.merchant.selectLocationsOnly.heading"
      style={[s.flx_i, s.b, s.f7, s.mr2]}
      testID="selectLocationsOnlyMessage"
    />
    <InfoIconItalic color={palette.black} size={20} />
  </TouchableOpacity>
);
