import { useAppStore } from '#/core/state/hooks';
import { searchStoresPaginate } from '#/features/shopping/stores/actions';
import {
  getIsFetchingPagination,
  getStoreSearchError,
  getStoreSearchLinksNext,
} from '#/features/shopping/stores/selectors';

/** The spinner moves the list's end, which is then reached again: a failed page would loop. */
export const useNextStoresPage = () => {
  const store = useAppStore();
  return () => {
    const state = store.getState();
    if (getStoreSearchError(state) || getIsFetchingPagination(state)) return;
    if (getStoreSearchLinksNext(state)) store.dispatch(searchStoresPaginate());
  };
};
