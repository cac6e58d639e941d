import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

const BROWSER_BOTTOM_BAR_HEIGHT = 60;

interface Props {
  leftContent?: ReactNode;
  centerContent?: ReactNode;
  rightContent?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const InAppBrowserBottomBar = ({
  leftContent,
  centerContent,
  rightContent,
  style,
}: Props) => (
  <View style={[styles.bar, style]} testID="browserBottomBar">
    <View style={[s.flx_row, s.aic]}>
      <View style={[s.w_25, s.flx_row, s.aic]}>{leftContent}</View>
      <View style={[s.flx_i, s.aic]}>{centerContent}</View>
      <View style={[styles.right, s.aife]}>{rightContent}</View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  // On a narrow phone a chip and the heart need more than their quarter.
  right: { minWidth: '25%' },
  bar: {
    height: BROWSER_BOTTOM_BAR_HEIGHT,
    justifyContent: 'center',
    backgroundColor: palette.white,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: palette.browserMenuBorder,
  },
});
