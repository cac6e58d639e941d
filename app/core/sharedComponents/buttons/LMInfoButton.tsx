import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { InfoIconBlack } from '#/core/icons/InfoIconBlack';
import { palette } from '#/core/styles/palette';
import { HIT_SLOP } from './hitSlop';

interface Props {
  onPress?: () => void;
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export const LMInfoButton = ({ onPress, color = palette.black, size = 18, style }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={t('sharedComponents.information')}
    hitSlop={HIT_SLOP}
    onPress={onPress}
    style={style}
  >
    <InfoIconBlack color={color} size={size} />
  </TouchableOpacity>
);
