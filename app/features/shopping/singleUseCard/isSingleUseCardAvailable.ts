import type { RootState } from '#/core/state/types';
import { getRecommendedSUPStores } from '#/features/shopping/search/selectors';
import { getGhostCardDisabledStoreIds } from './selectors';

/** Whether this store takes the card. Who has the card at all, a flag says: `getGhostCardStoresEnabled`. */
export const isSingleUseCardAvailable = (state: RootState, storeId: unknown) => {
  const recommended = getRecommendedSUPStores(state);
  return (
    (recommended.length === 0 || recommended.includes(String(storeId))) &&
    !getGhostCardDisabledStoreIds(state).includes(String(storeId))
  );
};
