import { useEffect } from 'react';

import { useAppStore } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { toggleFilter } from '#/features/shopping/stores/actions';
import { getActiveStoreFilters } from '#/features/shopping/stores/selectors';

export const getHasInStoreFilter = (state: RootState) =>
  getActiveStoreFilters(state).includes('has_in_store');

/** Narrows a search to the stores that have shops. */
export const useInStoreFilter = ({ undoOnLeaving }: { undoOnLeaving: boolean }) => {
  const store = useAppStore();

  useEffect(() => {
    if (getHasInStoreFilter(store.getState())) return undefined;
    store.dispatch(toggleFilter('has_in_store'));
    return () => {
      // The card tab clears the filters before this screen has gone: a blind toggle would bring it back.
      if (undoOnLeaving && getHasInStoreFilter(store.getState())) {
        store.dispatch(toggleFilter('has_in_store'));
      }
    };
  }, [store, undoOnLeaving]);
};
