import { getFeatureFlags } from '../featureFlags/readFlags';
import type { RootState } from '../state/types';

interface StorefrontsSlice {
  storefronts?: { storefrontEntryList?: { id: number }[] };
}

/** Stores with a storefront; nothing before the list is loaded. */
export const storefrontEntryList = (state: RootState & StorefrontsSlice) =>
  state.storefronts?.storefrontEntryList;

/** Whether that list, not the flag's own, says which stores have a storefront. */
export const isFetchDataFromStorefrontManager = (state: RootState): boolean =>
  Boolean(getFeatureFlags(state)['storefronts-enabled']?.fetchDataFromStorefrontManager);
