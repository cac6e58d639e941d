import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getIsFRITES } from '#/features/account/consumer/selectors';

interface Props {
  titles: ReactNode;
  columns: number;
  rows: number;
  /** Rows get lower where the phone has no room for them. */
  tileHeight: number;
  renderTile: (index: number, style: ViewStyle) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

const GAP = 4;

const range = (length: number) => Array.from({ length }, (_, index) => index);

/** Titles over a grid of tiles. France, Italy and Spain are shown only the titles. */
export const BrandsPage = ({ titles, columns, rows, tileHeight, renderTile, style }: Props) => {
  const hasOnlyTitles = useAppSelector(getIsFRITES);
  return (
    <View style={style}>
      {titles}
      {hasOnlyTitles ? null : (
        <View style={[s.flx_i, s.jcc, s.mt2]}>
          {range(rows).map(row => (
            <View key={row} style={[s.flx_row, { height: tileHeight + 2 * GAP, flexShrink: 1 }]}>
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
