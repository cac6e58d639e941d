import type { StoreRecord } from './types';

/** A store that only a search has brought has no `storeUrl`. */
export const getStoreUrl = (store: Pick<StoreRecord, 'storeUrl' | 'organicStoreUrl'>) =>
  store.storeUrl || store.organicStoreUrl;
