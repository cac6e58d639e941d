import { type StyleProp, View, type ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

interface Props {
  disabled?: boolean;
  theme?: 'light' | 'dark';
  /** Has no effect with a theme. */
  color?: string;
  customStyles?: StyleProp<ViewStyle>;
}

const dot: ViewStyle = { width: 14, height: 14, borderRadius: 7, zIndex: 9999 };

const getFill = ({ disabled, theme, color }: Props): ViewStyle | undefined => {
  switch (theme) {
    case 'light':
      return disabled ? s.bg_midGray : s.bg_primary;
    case 'dark':
      return disabled ? { ...s.bg_primary, ...s.ba, ...s.b__black } : s.bg_black;
    default:
      return theme ? undefined : { backgroundColor: disabled ? palette.midGray : color };
  }
};

/** A round dot. No screen has one yet. */
export const LMBullet = ({
  disabled = false,
  theme,
  color = palette.primary,
  customStyles,
}: Props) => (
  <View style={[dot, s.mh2, s.mv3, getFill({ disabled, theme, color }), customStyles]} />
);
