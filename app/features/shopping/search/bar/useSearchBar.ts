import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import {
  getIsInStoreSearchDistanceFilterEnabled,
  getIsInStoreSearchResultsShowProductsEnabled,
} from '#/core/featureFlags/selectors';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { useAppDispatch, useAppSelector, useAppStore } from '#/core/state/hooks';
import { searchProductsRequest } from '#/features/shopping/products/actions';
import { searchStoresRequest, setSortOrder } from '#/features/shopping/stores/actions';
import { getTotalSearchResults } from '#/features/shopping/stores/selectors';
import {
  clearSearchResults,
  inStoreSearchRequest,
  saveRecentSearch,
  searchBoxTypingRequest,
  searchQueryChanged,
} from '../actions';
import { openInStoreResults } from '../inStore/openInStoreResults';
import { getAreSuggestionsOutdated, getHttpCorrelationId, getSearchQuery } from '../selectors';
import { isResultsRoute } from './isResultsRoute';

export type SearchBarContext = 'search' | 'in-store' | 'location-search';

const TYPING_PAUSE = 1000;

/** Turns typing and the return key into the requests that fit the place of the bar. */
export const useSearchBar = (context: SearchBarContext, currentRouteName?: string) => {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const query = useAppSelector(getSearchQuery);
  const showsProducts = useAppSelector(getIsInStoreSearchResultsShowProductsEnabled);
  const isInStore = context === 'in-store';
  const searchesPlaces = context === 'location-search' || (isInStore && !showsProducts);

  const searchPlaces = () => {
    if (getIsInStoreSearchDistanceFilterEnabled(store.getState()))
      dispatch(setSortOrder('distance'));
    // The stores of an earlier search say nothing about a place that is being typed.
    if (isInStore && getTotalSearchResults(store.getState())) return;
    dispatch(inStoreSearchRequest({ autocomplete: true, applyFilters: true, context }));
  };

  const searchForRoute = () => {
    if (currentRouteName === 'productSearchResults') {
      dispatch(searchProductsRequest({ isInStore }));
    } else if (currentRouteName === 'storeSearchResults') {
      dispatch(
        searchStoresRequest({ query, httpCorrelationId: getHttpCorrelationId(store.getState()) }),
      );
    } else if (getAreSuggestionsOutdated(store.getState())) {
      // Else the search screen has asked: it came on show after the last letter.
      dispatch(searchBoxTypingRequest({ applyFilters: false, isInStore }));
    }
  };

  /** Not searched for yet. It waits while the other tab, which has a query of its own, is on show. */
  const [typed, setTyped] = useState('');
  const isWaiting = typed !== '' && typed === query;
  const search = useEffectEvent(() => {
    setTyped('');
    (searchesPlaces ? searchPlaces : searchForRoute)();
  });
  useEffect(() => {
    if (!isWaiting) return undefined;
    const pause = setTimeout(() => search(), TYPING_PAUSE);
    return () => clearTimeout(pause);
  }, [isWaiting, typed]);

  const previousQuery = useRef('');
  const onChangeText = (text: string) => {
    previousQuery.current = query;
    dispatch(searchQueryChanged(text, !isResultsRoute(currentRouteName)));
    if (!text) dispatch(clearSearchResults());
    setTyped(text);
  };

  const onSubmit = () => {
    if (isInStore && !showsProducts) {
      // What still waits would overtake the search for the results.
      setTyped('');
      openInStoreResults(dispatch, store.getState(), query, previousQuery.current);
      return;
    }
    Keyboard.dismiss();
    if (context !== 'location-search') dispatch(saveRecentSearch());
  };

  return { query, onChangeText, onSubmit };
};
