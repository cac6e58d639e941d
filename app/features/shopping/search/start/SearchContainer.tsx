import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useDeferredValue } from 'react';

import { withProfiler } from '#/core/analytics/withProfiler';
import { getIsInStoreSearchResultsShowProductsEnabled } from '#/core/featureFlags/selectors';
import { useAppSelector, useAppStore } from '#/core/state/hooks';
import { searchBoxTypingRequest } from '../actions';
import { InStoreMatches } from '../inStore/InStoreMatches';
import { useKeyboardPadding } from '../inStore/useKeyboardPadding';
import { resetNarrowedSearch } from '../resetNarrowedSearch';
import { getAreSuggestionsOutdated, getHasDoneSearch } from '../selectors';
import { SearchSuggestionContainer } from '../suggestions/SearchSuggestionContainer';
import type { SearchPlace } from '../types';
import { SearchStart } from './SearchStart';

const Search = ({ context = 'shop' }: { context?: SearchPlace }) => {
  const store = useAppStore();
  // The letter is drawn first, then the screen under it.
  const hasQuery = useDeferredValue(useAppSelector(getHasDoneSearch));
  const showsProducts = useAppSelector(getIsInStoreSearchResultsShowProductsEnabled);
  const isInStore = context === 'in-store';
  const isUnderSearchRow = !isInStore || showsProducts;
  const paddingBottom = useKeyboardPadding();

  useFocusEffect(
    useCallback(() => {
      if (!isInStore) resetNarrowedSearch(store, false);
      if (isUnderSearchRow && getAreSuggestionsOutdated(store.getState())) {
        store.dispatch(searchBoxTypingRequest({ applyFilters: false, isInStore }));
      }
    }, [isInStore, isUnderSearchRow, store]),
  );

  if (!hasQuery) return <SearchStart context={context} isUnderSearchRow={isUnderSearchRow} />;
  return isUnderSearchRow ? (
    <SearchSuggestionContainer context={context} />
  ) : (
    <InStoreMatches paddingBottom={paddingBottom} />
  );
};

export const SearchContainer = withProfiler(Search, 'SearchContainer');
