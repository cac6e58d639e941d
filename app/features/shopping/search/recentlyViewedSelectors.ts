import { createSelector } from 'reselect';

import { ownEntry } from '#/core/helpers/ownEntry';
import { getPreviousAndCurrentTierNames } from '#/features/rewards/loyalty/selectors';
import { SHOP_FAVORITE } from '#/features/shopping/favorites/constants';
import { getProductItems } from '#/features/shopping/products/selectors';
import { getUnlistedStoreIds } from '#/features/shopping/singleUseCard/selectors';
import { getStoreItems, isValidResultItem } from '#/features/shopping/stores/selectors';
import { getRecentlyViewedShopItemReferences } from './selectors';

/** The stores and products, newest first, as far as their records are loaded. */
export const getRecentlyViewedShopItems = createSelector(
  [
    getRecentlyViewedShopItemReferences,
    getStoreItems,
    getProductItems,
    getPreviousAndCurrentTierNames,
    getUnlistedStoreIds,
  ],
  (references, stores, products, tierNames, unlistedIds) =>
    references.flatMap(({ id, type }) => {
      if (type === SHOP_FAVORITE && unlistedIds.includes(id)) return [];
      const item = type === SHOP_FAVORITE ? ownEntry(stores, id) : ownEntry(products, id);
      return item && isValidResultItem(item, tierNames) ? [item] : [];
    }),
);
