import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { HIT_SLOP } from './hitSlop';
import { LMChip } from './LMChip';

interface Props {
  text?: ReactNode;
  leftIcon?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  chipStyle?: StyleProp<ViewStyle>;
}

export const LMTouchableChip = ({ text, leftIcon, onPress, style, chipStyle }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    hitSlop={HIT_SLOP}
    onPress={onPress}
    style={[s.mr1, style, s.flx_row, s.aic, s.jcc]}
  >
    <LMChip v2 text={text} leftIcon={leftIcon} style={chipStyle} />
  </TouchableOpacity>
);
