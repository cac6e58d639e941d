import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { s } from '#/core/styles/tachyons';

const HEADER_STRIP_HEIGHT = 36;

/** Lets the sheet's top overlap the foot of the map. */
export const pulledUp = { marginTop: -HEADER_STRIP_HEIGHT };

const styles = StyleSheet.create({
  strip: { height: HEADER_STRIP_HEIGHT },
  banner: { bottom: 50, pointerEvents: 'box-none' },
  top: { height: 48, borderTopLeftRadius: 24, borderTopRightRadius: 24 },
  pill: { width: 48, height: 5, marginTop: 12 },
});

/** The top of the sheet, with the banner afloat over the map. */
export const ListHeader = ({ mapBanner }: { mapBanner: ReactNode }) => (
  <View style={styles.strip}>
    <View style={[s.absolute, s.w_100, s.aic, styles.banner]}>{mapBanner}</View>
    <View style={[s.absolute, s.top_0, s.w_100, s.aic, s.bg_white, styles.top]}>
      <View style={[s.bg_black_30, s.br5, styles.pill]} />
    </View>
  </View>
);
