import type { RootState } from '../state/types';

interface StoreSlice {
  store?: { selectedStoreTab?: string; storeStackDidMount?: boolean };
}

export const getSelectedStoreTab = (state: RootState & StoreSlice) => state.store?.selectedStoreTab;

/** Whether the shop directory stands, over which links open their screens. */
export const getStoreStackDidMount = (state: RootState & StoreSlice): boolean =>
  state.store?.storeStackDidMount ?? false;
