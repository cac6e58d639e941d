import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { HelpCenterIcon } from '#/core/icons/HelpCenterIcon';
import { HelpIconOutlined } from '#/core/icons/HelpIconOutlined';
import { palette } from '#/core/styles/palette';
import { HIT_SLOP } from './hitSlop';

interface Props {
  onPress?: () => void;
  type?: 'outline';
  /** Colour and size of the outlined icon. */
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export const LMHelpButton = ({
  onPress,
  type,
  color = palette.secondary,
  size = 18,
  style,
}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={t('sharedComponents.help')}
    hitSlop={HIT_SLOP}
    onPress={onPress}
    style={style}
  >
    {type === 'outline' ? <HelpIconOutlined color={color} size={size} /> : <HelpCenterIcon />}
  </TouchableOpacity>
);
