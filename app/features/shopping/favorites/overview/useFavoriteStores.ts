import { useIsFocused } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { createSelector } from 'reselect';

import { useAppSelector } from '#/core/state/hooks';
import { getProductItems } from '#/features/shopping/products/selectors';
import { getUnlistedStoreIds } from '#/features/shopping/singleUseCard/selectors';
import { getStoreItems } from '#/features/shopping/stores/selectors';
import type { StoreRecord } from '#/features/shopping/stores/types';
import { getFavoriteIndexKey, SHOP_FAVORITE } from '../constants';
import { populateFavorites } from '../populateFavorites';
import { getFavorites } from '../selectors';
import { sortByFavoriteCreatedAt } from '../sortByFavoriteCreatedAt';
import type { FavoriteRecord, FavoritesMap } from '../types';

export type FavoriteStore = StoreRecord & { favorite?: FavoriteRecord };

const withFavorites = (stores: FavoriteStore[], favorites: FavoritesMap) =>
  stores.map(store => {
    const favorite = favorites[getFavoriteIndexKey(SHOP_FAVORITE, store.id)];
    return favorite === store.favorite ? store : { ...store, favorite };
  });

const getFreshList = createSelector(
  [getFavorites, getStoreItems, getProductItems, getUnlistedStoreIds],
  (favorites, storeItems, productItems, unlistedIds) => {
    const { stores } = populateFavorites(favorites, storeItems, productItems);
    const listed = stores.filter(({ id }) => !unlistedIds.includes(id));
    return {
      stores: sortByFavoriteCreatedAt(withFavorites(listed, favorites)),
      storeItems,
      productItems,
    };
  },
);

/** Newest first. A store that is unfavourited in sight keeps its place, so that a slip can be undone. */
export const useFavoriteStores = () => {
  const isFocused = useIsFocused();
  const favorites = useAppSelector(getFavorites);
  const fresh = useAppSelector(getFreshList);
  const [shown, setShown] = useState(fresh);

  const haveRecordsChanged =
    shown.storeItems !== fresh.storeItems || shown.productItems !== fresh.productItems;
  if (shown !== fresh && (haveRecordsChanged || !isFocused || shown.stores.length === 0))
    setShown(fresh);

  return useMemo(() => withFavorites(shown.stores, favorites), [shown, favorites]);
};
