import { createSelector } from 'reselect';

import { getFavoriteIndexKey, PRODUCT_FAVORITE } from '#/features/shopping/favorites/constants';
import { getFavorites } from '#/features/shopping/favorites/selectors';
import type { FavoritesMap } from '#/features/shopping/favorites/types';
import { getProductItemsArray } from './selectors';
import type { ProductItems, ProductRecord } from './types';

const addFavoritesToProductsInArray = (
  favorites: FavoritesMap,
  products: readonly ProductRecord[],
): ProductRecord[] =>
  products.map(product => ({
    ...product,
    favorite: favorites[getFavoriteIndexKey(PRODUCT_FAVORITE, product.id)],
  }));

/** For a screen that needs all products at once. Those of today ask for each. */
export const getProductsWithFavorites = createSelector(
  [getFavorites, getProductItemsArray],
  (favorites, products): ProductItems =>
    Object.fromEntries(
      addFavoritesToProductsInArray(favorites, products).map(product => [product.id, product]),
    ),
);
