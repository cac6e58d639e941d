import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { s } from '#/core/styles/tachyons';

export const IconTile = ({ children }: { children: ReactNode }) => (
  <View aria-hidden style={[s.aic, s.jcc, s.bg_gray96, s.br3, styles.tile]}>
    {children}
  </View>
);

const styles = StyleSheet.create({ tile: { width: 48, height: 48 } });
