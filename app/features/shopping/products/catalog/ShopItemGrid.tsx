import { type Ref, useImperativeHandle, useRef } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

import {
  type ShopItem,
  ShopItemCard,
  ShopItemCardLoading,
} from '#/features/shopping/stores/cards/ShopItemCard';
import { TWO_COLUMNS } from '#/features/shopping/stores/catalog/gridLayout';

export interface ShopItemGridHandle {
  resetToTop: () => void;
}

interface Props extends Omit<FlatListProps<ShopItem>, 'data' | 'renderItem'> {
  shopItems?: readonly ShopItem[];
  categoryName?: string;
  context?: string;
  loading?: boolean;
  ref?: Ref<ShopItemGridHandle>;
}

const PLACEHOLDERS = [1, 2, 3, 4, 5, 6];

/** Stores and products in two columns. Its rows bring their side margins. */
export const ShopItemGrid = ({
  shopItems,
  categoryName,
  context,
  loading,
  ref,
  style,
  contentContainerStyle,
  ListHeaderComponent,
  ...list
}: Props) => {
  const items = useRef<FlatList<ShopItem>>(null);
  const placeholders = useRef<FlatList<number>>(null);
  useImperativeHandle(ref, () => ({
    resetToTop: () =>
      (items.current ?? placeholders.current)?.scrollToOffset({ offset: 0, animated: false }),
  }));

  const frame = { ...TWO_COLUMNS, style, contentContainerStyle, ListHeaderComponent };
  return loading ? (
    <FlatList
      key="loading"
      {...frame}
      ref={placeholders}
      data={PLACEHOLDERS}
      keyExtractor={number => `${categoryName}-loading-${number}`}
      renderItem={() => <ShopItemCardLoading />}
      scrollEnabled={false}
      testID="shopItemGridLoading"
    />
  ) : (
    <FlatList
      key="items"
      testID="shopItemGrid"
      {...frame}
      {...list}
      ref={items}
      data={shopItems}
      renderItem={({ item, index }) => (
        <ShopItemCard item={item} position={index} categoryName={categoryName} context={context} />
      )}
    />
  );
};
