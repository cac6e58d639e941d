/*
 * Lays out titles with a grid of tiles below, filled row by row. The page sets the positions and
 * margins, while the caller's renderTile decides what a tile looks like.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';

import { getIsFRITES } from '../../consumer/selectors';
import { s } from '../../sharedComponents/styles/tachyons';

interface Props {
  titles: ReactNode;
  columns: number;
  rows: number;
  /**
   * The index runs on across rows from 0: with 3 columns, row 1 and column 2 give 1 * 3 + 2 = 5.
   * The result goes straight into an array, so the tile must carry its own key.
   */
  renderTile: (index: number, style: ViewStyle) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * Neighbours each add it, so tiles stand 8 apart; the outer sides of a row get none.
 */
const GAP = 4;

const range = (length: number) => Array.from({ length }, (_, index) => index);

/** Titles over a grid of tiles. France, Italy and Spain have no shops to show yet. */
export const BrandsPage = ({ titles, columns, rows, renderTile, style }: Props) => {
  const hasNoShops = useSelector(getIsFRITES);
  return (
    <View style={style}>
      {titles}
      {hasNoShops ? null : (
        <View style={[s.flx_i, s.jcc]}>
          {range(rows).map(row => (
            <View key={row} style={s.flx_row}>
              {range(columns).map(column =>
                renderTile(row * columns + column, {
                  marginVertical: GAP,
                  marginLeft: column === 0 ? 0 : GAP,
                  marginRight: column === columns - 1 ? 0 : GAP,
                }),
              )}
            </View>
          ))}
        </View>
      )}
    </View>
  );
};
