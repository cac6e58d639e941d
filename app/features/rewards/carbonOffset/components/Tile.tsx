import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';

const square: ViewStyle = { width: 48, height: 48, borderRadius: 12, marginRight: 12 };

/** The grey square around the drawing at the start of a row. */
export const Tile = ({ children }: { children: ReactNode }) => (
  <View aria-hidden style={[s.aic, s.jcc, s.bg_gray96, square]}>
    {children}
  </View>
);
