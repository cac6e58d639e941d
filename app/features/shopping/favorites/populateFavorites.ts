import { ownEntry } from '#/core/helpers/ownEntry';
import type { ProductItems, ProductRecord } from '#/features/shopping/products/types';
import type { StoreItems, StoreRecord } from '#/features/shopping/stores/types';
import { PRODUCT_FAVORITE, SHOP_FAVORITE } from './constants';
import { productFromFavorite } from './productFromFavorite';
import type { FavoritesMap } from './types';

/** The records behind the favourites, in their order. What has no loaded record is left out. */
export const populateFavorites = (
  favorites: FavoritesMap,
  storeItems: StoreItems,
  productItems: ProductItems,
) => {
  const stores: StoreRecord[] = [];
  const products: ProductRecord[] = [];
  for (const favorite of Object.values(favorites)) {
    const { id, shopId } = favorite.entity;
    if (favorite.type === SHOP_FAVORITE) {
      const store = ownEntry(storeItems, id);
      if (store) stores.push(store);
    } else if (favorite.type === PRODUCT_FAVORITE) {
      const store = ownEntry(storeItems, shopId);
      const product = ownEntry(productItems, id) ?? (store && productFromFavorite(favorite, store));
      if (product) products.push(product);
    }
  }
  return { products, stores };
};
