import type { RootState } from '#/core/state/types';
import { getIsStorefrontEnabledForStoreTile } from './fieldSelectors';
import { getFeatureFlags, getIdsListByFlag, isFeatureFlagEnabled } from './readFlags';
import { getPostCheckoutAdsSupEnabled } from './selectors';
import type { FeatureFlagRecord } from './types';

type StoreId = string | number;

const isListed = (state: RootState, flag: string, name: string, id: StoreId) =>
  getIdsListByFlag(state)(flag)(name).includes(String(id));

// Merchants and stores that a flag lists
export const getIsADeniedMerchantOnInAppBrowser = (state: RootState) => (merchantId: StoreId) =>
  isListed(state, 'in-app-browser', 'merchantsDenyList', merchantId);
export const getIsADeniedMerchantOnFavoritesInAppBrowser =
  (state: RootState) => (merchantId: StoreId) =>
    isListed(state, 'shop-favorites-in-app-browser', 'merchantsDenyList', merchantId);
export const getIsADeniedMerchantOnPostCheckoutAdsInn =
  (merchantId: StoreId) => (state: RootState) =>
    isListed(state, 'post-checkout-ads-inn', 'merchantsDenyList', merchantId);
export const getIsADeniedMerchantOnPostCheckoutAdsInStore =
  (merchantId: StoreId) => (state: RootState) =>
    isListed(state, 'post-checkout-ads-instore', 'merchantsDenyList', merchantId);
export const getIsAMerchantSPA = (merchantId: StoreId) => (state: RootState) =>
  isListed(state, 'shop-favorites-in-app-browser', 'SPAList', merchantId);

type StoreEntry = FeatureFlagRecord & { storeId: StoreId };

const findStore = (state: RootState, flag: string, list: string, id: StoreId) =>
  (getFeatureFlags(state)[flag]?.[list] as StoreEntry[] | undefined)?.find(
    ({ storeId }) => storeId === id,
  );

export const getIsStorefront =
  (storeId: StoreId) =>
  (state: RootState): boolean =>
    isFeatureFlagEnabled(state, 'storefronts-enabled') &&
    Boolean(findStore(state, 'storefronts-enabled', 'storefronts', storeId));
export const getIsStoreFrontEnabled =
  (storeId: StoreId) =>
  (state: RootState): boolean =>
    getIsStorefrontEnabledForStoreTile(state) && getIsStorefront(storeId)(state);
export const getPostCheckoutAdsMerchant = (storeId: StoreId) => (state: RootState) =>
  getPostCheckoutAdsSupEnabled(state)
    ? findStore(state, 'post-checkout-ads-sup', 'merchants', storeId)
    : undefined;
