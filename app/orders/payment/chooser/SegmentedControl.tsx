import type { ReactNode } from 'react';
import { TouchableOpacity, View, type ViewStyle } from 'react-native';

import { LMText } from '../../../sharedComponents/text/LMText';
import { s } from '../../../styles/tachyons';

const frame: ViewStyle = { minHeight: 52, borderRadius: 16, borderWidth: 0.5, padding: 8 };
const segment: ViewStyle = { borderRadius: 10 };

export const SegmentedControl = ({ children }: { children: ReactNode }) => (
  <View accessibilityRole="tablist" style={[s.flx_row, s.mb3, s.b__gray80, frame]}>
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
    style={[s.flx_i, s.jcc, s.pa1, segment, selected && s.bg_primary]}
  >
    <LMText I18nId={I18nId} style={[s.tc, s.f7, s.b, s.black]} />
  </TouchableOpacity>
);
