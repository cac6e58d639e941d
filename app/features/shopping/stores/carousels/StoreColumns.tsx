import { type ReactElement, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { s, sizes } from '#/core/styles/tachyons';
import { convertStoresToColumnMatrix, getStorePosition } from './columnMatrix';
import { StoreRow } from './StoreRow';

interface Props<Store> {
  stores: readonly Store[];
  /** The element needs a key. */
  renderStore: (store: Store, position: number, style: StyleProp<ViewStyle>) => ReactElement;
  keyExtractor: (column: Store[], index: number) => string;
  initialNumToRender: number;
  onScrollEndDrag?: () => void;
}

const WIDTH = 1.75 * sizes.w4;
const storeStyle = [{ width: WIDTH }, s.mr2, s.mv1];

/** A row of columns of two small stores. */
export const StoreColumns = <Store extends { id: string }>({
  stores,
  renderStore,
  ...list
}: Props<Store>) => {
  const columns = useMemo(() => convertStoresToColumnMatrix(stores), [stores]);
  return (
    <StoreRow
      {...list}
      data={columns}
      itemWidth={WIDTH}
      style={s.mb3}
      renderItem={({ item: column }) => (
        <View>
          {column.map(store =>
            renderStore(store, getStorePosition({ stores, storeId: store.id }), storeStyle),
          )}
        </View>
      )}
    />
  );
};
