import { action, type Failure, type NoFields } from '../state/actions';

export const CLEAR_SEARCH_RESULTS = 'search/CLEAR_SEARCH_RESULTS';
export const SEARCH_SPONSORED_PRODUCT_FAILURE = 'search/SEARCH_SPONSORED_PRODUCT_FAILURE';
export const RECOMMENDED_SUP_STORES_REQUEST = 'search/RECOMMENDED_SUP_STORES_REQUEST';

declare module '../state/actions' {
  interface ActionFields {
    [CLEAR_SEARCH_RESULTS]: NoFields;
    [SEARCH_SPONSORED_PRODUCT_FAILURE]: Failure;
    [RECOMMENDED_SUP_STORES_REQUEST]: NoFields;
  }
}

export const clearSearchResults = () => action(CLEAR_SEARCH_RESULTS);
