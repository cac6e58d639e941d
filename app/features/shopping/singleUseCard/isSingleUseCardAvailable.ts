import type { RootState } from '#/core/state/types';
import { getRecommendedSUPStores } from '#/features/shopping/search/selectors';
import { getGhostCardDisabledStoreIds } from './selectors';

/**
 * Whether one can pay at a store, as far as the single-use card decides it. Both lists hold ids of stores.
 * `hideDisabledStores.ts` takes the disabled ones out of the shop's own lists.
 */
export const canPayAtStore = (
  recommended: readonly string[],
  disabled: readonly string[],
  storeId: string,
  isSingleUseCardStore: boolean,
) =>
  !disabled.includes(storeId) &&
  (!isSingleUseCardStore || recommended.length === 0 || recommended.includes(storeId));

/** Whether this store takes the card. Who has the card at all, a flag says: `getGhostCardStoresEnabled`. */
export const isSingleUseCardAvailable = (state: RootState, storeId: unknown) =>
  canPayAtStore(
    getRecommendedSUPStores(state),
    getGhostCardDisabledStoreIds(state),
    String(storeId),
    true,
  );
