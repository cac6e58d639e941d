export const CLEAR_SEARCH_RESULTS = 'search/CLEAR_SEARCH_RESULTS';
export const SEARCH_SPONSORED_PRODUCT_FAILURE = 'search/SEARCH_SPONSORED_PRODUCT_FAILURE';

export const clearSearchResults = () => ({ type: CLEAR_SEARCH_RESULTS });
