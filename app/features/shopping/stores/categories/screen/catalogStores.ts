import { createSelector } from 'reselect';

import { STOREFRONT_ENTRYPOINT_CATEGORY_SLUG } from '#/core/config/shopDirectory';
import type { RootState } from '#/core/state/types';
import { doDistanceToUserSorted } from '#/features/inStore/locations/distance';
import {
  isFetchDataFromStorefrontManager,
  storefrontEntryList,
} from '#/features/shopping/storefronts/selectors';
import { withSponsoredFirst } from '../../carousels/withSponsoredFirst';
import {
  getActiveStoreSort,
  getSponsoredStoresForCategory,
  getStoresForCategory,
} from '../../selectors';
import type { StoreFilter, StoreRecord } from '../../types';
import type { Category } from '../types';

/** Makes a new memoised selector: keep it between drawings. */
export const getCatalogStores = (category: Category, filters: StoreFilter[], slug?: string) =>
  createSelector(
    [
      getStoresForCategory(category),
      getSponsoredStoresForCategory(category, filters),
      getActiveStoreSort,
      (state: RootState) =>
        slug === STOREFRONT_ENTRYPOINT_CATEGORY_SLUG && isFetchDataFromStorefrontManager(state)
          ? storefrontEntryList(state)
          : undefined,
    ],
    (stores, sponsored, sort, storefronts) => {
      const own = stores.filter(
        store => storefronts?.some(({ id }) => id === Number(store.id)) ?? true,
      );
      return withSponsoredFirst<StoreRecord>(
        sponsored,
        sort === 'distance' ? doDistanceToUserSorted(own) : own,
      );
    },
  );
