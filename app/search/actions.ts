export const CLEAR_SEARCH_RESULTS = 'search/CLEAR_SEARCH_RESULTS';

export const clearSearchResults = () => ({ type: CLEAR_SEARCH_RESULTS });
