import { createSelector } from 'reselect';

import { SHOP_FAVORITE } from '../favorites/constants';
import { getUnlistedStoreIds } from '../ghostCard/selectors';
import { ownEntry } from '../helpers/ownEntry';
import { getPreviousAndCurrentTierNames } from '../loyalty/selectors';
import { getProductItems } from '../products/selectors';
import { getStoreItems, isValidResultItem } from '../stores/selectors';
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
