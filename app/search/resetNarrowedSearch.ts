import type { Store } from 'redux';

import { getActiveProductSearchFilters } from '../products/selectors';
import type { AppAction } from '../state/actions';
import type { RootState } from '../state/types';
import { clearFilters, setSortOrder } from '../stores/actions';
import { getActiveStoreFilters, getActiveStoreSort } from '../stores/selectors';
import { DEFAULT_STORE_SORT_OPTION } from '../stores/shopLayoutConstants';
import { searchBoxTypingRequest } from './actions';
import { sortFilterOptionsChanged } from './searchHelpers';

/** Where filters or a sort were chosen, drops them and fetches the suggestions again. */
export const resetNarrowedSearch = (store: Store<RootState, AppAction>, isInStore: boolean) => {
  const state = store.getState();
  const isNarrowed = sortFilterOptionsChanged(
    getActiveStoreSort(state),
    getActiveStoreFilters(state),
    getActiveProductSearchFilters(state),
  );
  if (!isNarrowed) return;
  store.dispatch(clearFilters());
  store.dispatch(setSortOrder(DEFAULT_STORE_SORT_OPTION));
  store.dispatch(searchBoxTypingRequest({ isInStore }));
};
