import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  color?: string;
  testID?: string;
}

export const SearchBackButton = ({ onPress, style, color = palette.secondary, testID }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={t('sharedComponents.back')}
    hitSlop={HIT_SLOP}
    onPress={onPress}
    style={[s.aic, s.jcc, style]}
    testID={testID}
  >
    <ChevronIconThin direction="left" color={color} size={1.3 * sizes.h1} />
  </TouchableOpacity>
);
