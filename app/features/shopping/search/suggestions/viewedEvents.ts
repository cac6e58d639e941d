import type { RootState } from '#/core/state/types';
import { getIsGuest } from '#/features/service/device/selectors';
import { getProductSearchResults } from '#/features/shopping/products/selectors';
import { getStoreSearchResultsCount } from '#/features/shopping/stores/selectors';
import {
  getCurrentSearch,
  getHttpCorrelationId,
  getIsLoadingSuggestions,
  getQuerySuggestions,
  getSearchQuery,
} from '../selectors';
import {
  getProductCount,
  getSponsoredProductCount,
  getSponsoredProductSearchResults,
} from '../sponsored/productSelectors';
import { sponsoredProductsViewed } from '../sponsored/sponsoredProductsViewed';
import type { SearchPlace } from '../types';
import type { ViewedEventProps } from '../ViewedEvent';
import { getSponsoredStoreCount, getSuggestedStores } from './selectors';

type Selector = (state: RootState) => unknown;

const onceLoaded =
  (...selectors: Selector[]) =>
  (state: RootState) =>
    getIsLoadingSuggestions(state)
      ? null
      : [getSearchQuery, getHttpCorrelationId, ...selectors].map(select => select(state));

export const queriesViewed = (context: SearchPlace): ViewedEventProps => ({
  name: 'ShopDirectory - Search Query Suggestion Tile - Viewed',
  watch: onceLoaded(getIsGuest, getQuerySuggestions),
  describe: state => ({
    isGuest: getIsGuest(state),
    ...getCurrentSearch(state),
    suggestions: getQuerySuggestions(state).map(({ querySuggestion }) => querySuggestion),
    context,
  }),
});

export const storesViewed = (context: SearchPlace): ViewedEventProps => ({
  name: 'ShopDirectory - Search Store Tile - Viewed',
  watch: onceLoaded(getSponsoredStoreCount, getStoreSearchResultsCount),
  describe: state => {
    const stores = getSuggestedStores(state);
    return {
      ...getCurrentSearch(state),
      storeSponsoredCount: getSponsoredStoreCount(state),
      storeResultsCount: getStoreSearchResultsCount(state),
      merchantIds: stores.map(({ merchantId }) => merchantId),
      merchantNames: stores.map(({ name }) => name),
      storeIds: stores.map(({ id }) => id),
      context,
    };
  },
});

export const productsViewed = (context: SearchPlace): ViewedEventProps => ({
  name: 'ShopDirectory - Search Product Tile - Viewed',
  watch: onceLoaded(getProductCount, getProductSearchResults, getSponsoredProductCount),
  describe: state => ({
    ...getCurrentSearch(state),
    productSearchResultCount: getProductCount(state),
    productIds: getProductSearchResults(state).map(({ id }) => id),
    productSponsoredCount: getSponsoredProductCount(state),
    context,
  }),
});

const watchSponsoredProducts = onceLoaded(getSponsoredProductSearchResults);

export const sponsoredSuggestionsViewed: ViewedEventProps = {
  ...sponsoredProductsViewed('searchPage'),
  watch: state => (getSponsoredProductCount(state) > 0 ? watchSponsoredProducts(state) : null),
};
