import type { RootState } from '#/core/state/types';
import { getCurrentSearch } from '../selectors';
import { getSponsoredProductSearchResults } from './productSelectors';

export const sponsoredProductsViewed = (screenContext: 'searchPage' | 'productResultPage') => ({
  name: 'ShopDirectory - Sponsored Product Search Tile - Viewed',
  describe: (state: RootState) => {
    const products = getSponsoredProductSearchResults(state) ?? [];
    return {
      screenContext,
      context: 'sponsored-search',
      ...getCurrentSearch(state),
      merchantIds: products.map(({ merchantId }) => merchantId),
      merchantNames: products.map(({ merchantName }) => merchantName),
      storeIds: products.map(({ storeId }) => storeId),
      productIds: products.map(({ id }) => id),
      productSponsoredCount: products.length,
    };
  },
});
