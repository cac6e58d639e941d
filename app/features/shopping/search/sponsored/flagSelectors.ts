import { getFeatureFlags, isFeatureFlagEnabled } from '#/core/featureFlags/readFlags';
import { getIsSponsoredSearchEnabled } from '#/core/featureFlags/selectors';
import type { RootState } from '#/core/state/types';

export const STORE_ADS_FLAG = 'shop-sponsored-searches';
export const PRODUCT_ADS_FLAG = 'shop-sponsored-product-searches';

/** As it was fetched: a developer's override is not seen. */
export const loadedField =
  <Value>(flag: string, name: string, fallback: Value) =>
  (state: RootState) =>
    (getFeatureFlags(state)[flag]?.[name] as Value | undefined) ?? fallback;

export const getSponsoredBiddingSearchEnable = (state: RootState) =>
  isFeatureFlagEnabled(state, 'sponsored-bidding-search-enable');

const getFiltersSupMerchants = loadedField(STORE_ADS_FLAG, 'filterSupMerchant', true);

export const getIsSUPFilterEnabled = (state: RootState) =>
  getIsSponsoredSearchEnabled(state) && getFiltersSupMerchants(state);

export const getSponsoredSearchLimit = loadedField(STORE_ADS_FLAG, 'searchLimit', 3);
export const getSponsoredProdcutSearchLimit = loadedField(PRODUCT_ADS_FLAG, 'searchLimit', 10);
