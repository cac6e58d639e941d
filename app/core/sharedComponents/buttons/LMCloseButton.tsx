import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { CloseIcon } from '#/core/icons/CloseIcon';
import { CloseIconAlternate } from '#/core/icons/CloseIconAlternate';
import { CloseIconThicker } from '#/core/icons/CloseIconThicker';
import { s } from '#/core/styles/tachyons';
import { HIT_SLOP } from './hitSlop';

const ICONS = {
  default: CloseIcon,
  alternate: CloseIconAlternate,
  thicker: CloseIconThicker,
};

interface Props {
  onPress?: () => void;
  type?: keyof typeof ICONS;
  color?: string;
  small?: boolean;
  /** Keeps its place in the layout. Otherwise it stands at the top right. */
  relative?: boolean;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

const inCorner: StyleProp<ViewStyle> = [s.absolute, s.top_2, s.right_2, { zIndex: 999 }];

export const LMCloseButton = ({
  onPress,
  type = 'default',
  color,
  small = false,
  relative = false,
  style,
  buttonStyle,
  testID,
  accessibilityLabel = t('sharedComponents.close'),
}: Props) => {
  const Icon = ICONS[type];
  return (
    <View style={[!relative && inCorner, style]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        hitSlop={HIT_SLOP}
        onPress={onPress}
        style={[s.pa2, buttonStyle]}
        testID={testID}
      >
        {Icon ? <Icon color={color} style={small && [s.w1, s.h1]} /> : null}
      </TouchableOpacity>
    </View>
  );
};
