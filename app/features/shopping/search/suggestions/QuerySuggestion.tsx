import { Keyboard } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { getIsInStoreSearchResultsShowProductsEnabled } from '#/core/featureFlags/selectors';
import { useAppStore } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { getIsGuest } from '#/features/service/device/selectors';
import {
  inStoreSearchRequest,
  saveRecentSearch,
  searchBoxTypingRequest,
  searchQueryChanged,
} from '../actions';
import { openInStoreResults } from '../inStore/openInStoreResults';
import type { SearchPlace } from '../types';
import { SuggestionRow } from './SuggestionRow';

interface Props {
  suggestion: string;
  type: 'Query Suggestion' | 'Trending Search' | 'Search History';
  context: SearchPlace;
  logEvent?: boolean;
  /** Also gets the state from before the suggestion became the query. */
  onPress?: (suggestion: string, before: RootState) => void;
}

/** A row that runs the search for its text. */
export const QuerySuggestion = ({ suggestion, type, context, logEvent = true, onPress }: Props) => {
  const store = useAppStore();
  const { dispatch } = store;

  const search = () => {
    const before = store.getState();
    const isInStore = context === 'in-store';
    dispatch(searchQueryChanged(suggestion));
    if (isInStore && !getIsInStoreSearchResultsShowProductsEnabled(before)) {
      dispatch(inStoreSearchRequest({ autocomplete: true }));
      openInStoreResults(dispatch, before, suggestion);
    } else {
      dispatch(saveRecentSearch());
      dispatch(searchBoxTypingRequest({ applyFilters: false, isInStore }));
    }
    Keyboard.dismiss();
    onPress?.(suggestion, before);
    if (logEvent) {
      amplitudeClient.logEventWithProps(`ShopDirectory - ${type} - Click`, {
        isGuest: getIsGuest(before),
        searchQuery: suggestion,
        context,
      });
    }
  };

  return <SuggestionRow text={suggestion} onPress={search} />;
};
