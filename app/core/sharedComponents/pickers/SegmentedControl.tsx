import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';

interface Props {
  /** Frame and ground of the row. */
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

export const SegmentedControl = ({ style, children }: Props) => (
  <View accessibilityRole="tablist" style={[s.flx_row, style]}>
    {children}
  </View>
);

interface TabProps {
  I18nId: string;
  selected: boolean;
  onPress: () => void;
}

export const Tab = ({ I18nId, selected, onPress }: TabProps) => (
  <TouchableOpacity
    accessibilityRole="tab"
    aria-selected={selected}
    onPress={onPress}
    style={[s.flx_i, s.jcc, s.pa1, rounded, selected && s.bg_primary]}
  >
    <LMText I18nId={I18nId} style={[s.f6, s.b, s.black, s.tc]} />
  </TouchableOpacity>
);

const rounded = { borderRadius: 10 };
