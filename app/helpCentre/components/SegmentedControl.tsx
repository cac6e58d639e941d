/*
 * Draws a row of tabs on a rounded strip. The selection is held outside: the control only lays out
 * its children, and a tab shows the state it is given and reports presses.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { LMText } from '../../sharedComponents/text/LMText';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';

export const SegmentedControl = ({ children }: { children: ReactNode }) => (
  <View accessibilityRole="tablist" style={[s.flx_row, styles.control]}>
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
    style={[s.flx_i, s.jcc, s.ph1, selected && styles.selected]}
  >
    <LMText
      I18nId={I18nId}
      maxFontSizeMultiplier={1.2}
      numberOfLines={2}
      style={[s.f6, s.b, s.tc]}
    />
  </TouchableOpacity>
);

/**
 * The strip's height is fixed, which is why Tab limits font scaling and lines. The inner radius is
 * the outer one less the padding, 12 - 2 = 10, so the corners run parallel.
 */
const styles = StyleSheet.create({
  control: { height: 48, padding: 2, borderRadius: 12, backgroundColor: palette.gray94 },
  selected: { borderRadius: 10, backgroundColor: palette.primary },
});
