import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s, sizes } from '#/core/styles/tachyons';
import { lineHeights } from '#/core/styles/typeScale';

export const TILE_SIZE = 3 * sizes.pa3;

/** Holds the name and two lines of detail. */
export const ROW_TEXT_HEIGHT = lineHeights.f5 + 2 * lineHeights.f8;
export const ROW_INSET = sizes.pa2 + 2;

const styles = StyleSheet.create({
  row: { paddingVertical: ROW_INSET },
  tile: { width: TILE_SIZE, height: TILE_SIZE },
  texts: { marginLeft: sizes.ma2 + sizes.ma1 },
});

/** The grey square that holds a merchant's logo. */
export const MerchantTile = ({ children }: { children: ReactNode }) => (
  <View aria-hidden style={[styles.tile, s.br3, s.bg_gray96, s.aic, s.jcc]}>
    {children}
  </View>
);

interface Props {
  /** As large as a `MerchantTile`. */
  logo: ReactNode;
  name: string;
  /** Under the name. */
  detail: ReactNode;
  /** At the right. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** What the rows of orders, instalments and pre-orders have in common. */
export const MerchantRow = ({ logo, name, detail, children, style }: Props) => (
  <View style={[s.flx_row, s.aic, styles.row, style]}>
    {logo}
    <View style={[s.flx_i, s.mr2, styles.texts]}>
      <LMText numberOfLines={1} style={[s.f5, s.b]}>
        {name}
      </LMText>
      {detail}
    </View>
    {children}
  </View>
);
