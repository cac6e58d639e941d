import { createSelector } from 'reselect';

import { cleanUrl } from '#/core/helpers/cleanUrl';
import { ownEntry } from '#/core/helpers/ownEntry';
import { getStoreUrl } from '#/features/shopping/stores/getStoreUrl';
import { getStoreItems } from '#/features/shopping/stores/selectors';
import type { StoreItems } from '#/features/shopping/stores/types';
import { SHOP_FAVORITE } from './constants';
import { getFavorites } from './selectors';
import type { FavoriteRecord } from './types';

/** A store that was just added has no address of its own yet. */
const addressOf = ({ type, entity }: FavoriteRecord, stores: StoreItems) => {
  const store = type === SHOP_FAVORITE ? ownEntry(stores, entity.id) : undefined;
  return entity.url ?? (store && getStoreUrl(store));
};

/** Stands apart from the other selectors: the list of domains behind `cleanUrl` is too large for the first load. */
export const getFavoriteByUrl = (url: string) =>
  createSelector([getFavorites, getStoreItems], (favorites, stores) => {
    const page = cleanUrl(url);
    return Object.values(favorites).findLast(favorite => {
      const address = addressOf(favorite, stores);
      return address && cleanUrl(address) === page;
    });
  });
