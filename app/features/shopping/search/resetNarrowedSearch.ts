import type { Store } from 'redux';

import type { AppAction } from '#/core/state/actions';
import type { RootState } from '#/core/state/types';
import { getActiveProductSearchFilters } from '#/features/shopping/products/selectors';
import { clearFilters, setSortOrder } from '#/features/shopping/stores/actions';
import { getActiveStoreSort, getChosenStoreFilters } from '#/features/shopping/stores/selectors';
import { DEFAULT_STORE_SORT_OPTION } from '#/features/shopping/stores/shopLayoutConstants';
import { searchBoxTypingRequest } from './actions';
import { sortFilterOptionsChanged } from './searchHelpers';

/** Where filters or a sort were chosen, drops them and fetches the suggestions again. */
export const resetNarrowedSearch = (store: Store<RootState, AppAction>, isInStore: boolean) => {
  const state = store.getState();
  const isNarrowed = sortFilterOptionsChanged(
    getActiveStoreSort(state),
    getChosenStoreFilters(state),
    getActiveProductSearchFilters(state),
  );
  if (!isNarrowed) return;
  store.dispatch(clearFilters());
  store.dispatch(setSortOrder(DEFAULT_STORE_SORT_OPTION));
  store.dispatch(searchBoxTypingRequest({ isInStore }));
};
