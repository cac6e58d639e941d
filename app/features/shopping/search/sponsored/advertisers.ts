import { createSelector } from 'reselect';

import {
  getFeatureFlagOverrides,
  getFeatureFlags,
  getIdsListByFlag,
} from '#/core/featureFlags/readFlags';
import type { RootState } from '#/core/state/types';
import { getSponsoredMerchants } from '#/features/shopping/ads/selectors';
import type {
  SponsoredProductAdvertiser,
  SponsoredStoreAdvertiser,
} from '#/features/shopping/ads/types';
import { canPayAtStore } from '#/features/shopping/singleUseCard/isSingleUseCardAvailable';
import { getGhostCardDisabledStoreIds } from '#/features/shopping/singleUseCard/selectors';
import { getRecommendedSUPStores } from '../selectors';
import { loadedField, PRODUCT_ADS_FLAG, STORE_ADS_FLAG } from './flagSelectors';
import type { Advertiser } from './types';

const getListedForStores = loadedField<SponsoredStoreAdvertiser[]>(STORE_ADS_FLAG, 'merchants', []);
const getListedForProducts = loadedField<SponsoredProductAdvertiser[]>(
  PRODUCT_ADS_FLAG,
  'merchants',
  [],
);

export const getSponsoredSearchMerchants = (state: RootState) => {
  const { storeSearch } = getSponsoredMerchants(state);
  return storeSearch.length > 0 ? storeSearch : getListedForStores(state);
};

export const getSponsoredProductSearchMerchants = (state: RootState) => {
  const { productSearch } = getSponsoredMerchants(state);
  return productSearch.length > 0 ? productSearch : getListedForProducts(state);
};

/** Keeps a list that is made from the flags until they change. */
const untilFlagsChange = (read: (state: RootState) => string[]) => {
  const getCache = createSelector([getFeatureFlags, getFeatureFlagOverrides], () => ({
    list: undefined as string[] | undefined,
  }));
  return (state: RootState) => (getCache(state).list ??= read(state));
};

export const getDeniedMerchantListInSearch = untilFlagsChange(state =>
  getIdsListByFlag(state)(STORE_ADS_FLAG)('merchantsDenyList'),
);

/** A store that is paid with the single-use card advertises only to those who can pay there. */
export const getCanAdvertise = createSelector(
  [getRecommendedSUPStores, untilFlagsChange(getGhostCardDisabledStoreIds)],
  (recommended, disabled) =>
    ({ storeId, isSingleUseCardStore }: Advertiser) =>
      canPayAtStore(recommended, disabled, storeId, isSingleUseCardStore),
);
