import { memo } from 'react';
import { FlatList } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { s, sizes } from '#/core/styles/tachyons';
import { ProductCard } from '#/features/shopping/products/cards/ProductCard';
import { useTabBarHeight } from '../bottomBar/BottomBar';
import { FAVORITES_CATEGORY_NAME } from '../constants';
import type { FavoriteProduct } from '../productFromFavorite';

interface Shared {
  listId: string;
  listName: string;
  isBudgetingMode: boolean;
  onToggle: (id: string) => void;
}

const WishlistProduct = memo(function WishlistProduct({
  product,
  position,
  isSelected,
  listId,
  listName,
  isBudgetingMode,
  onToggle,
}: Shared & { product: FavoriteProduct; position: number; isSelected: boolean }) {
  const toggle = () => {
    onToggle(product.id);
    if (!isSelected)
      amplitudeClient.logEventWithProps('Favorite - Multiselect - Click', { listName });
  };
  return (
    <ProductCard
      product={product}
      position={position}
      categoryName={FAVORITES_CATEGORY_NAME}
      wishlistId={listId}
      isBudgetMode={isBudgetingMode}
      isSelected={isSelected}
      onProductSelect={toggle}
      style={s.mb3}
    />
  );
});

interface Props extends Shared {
  products: FavoriteProduct[];
  selectedIds: string[];
}

export const WishlistProducts = ({ products, selectedIds, ...shared }: Props) => {
  const barHeight = useTabBarHeight();
  return (
    <FlatList
      data={products}
      keyExtractor={({ id }) => id}
      numColumns={2}
      columnWrapperStyle={s.jcsb}
      contentContainerStyle={[
        s.ph3,
        { paddingTop: sizes.pt2, paddingBottom: shared.isBudgetingMode ? barHeight : 0 },
      ]}
      initialNumToRender={4}
      windowSize={5}
      renderItem={({ item, index }) => (
        <WishlistProduct
          {...shared}
          product={item}
          position={index}
          isSelected={selectedIds.includes(item.id)}
        />
      )}
      testID="wishlistProducts"
    />
  );
};
