/*
 * Answers questions about ads from the store. Flag readers look under the key `kevel_` plus the
 * slot's name, either for the fetched configuration or for a plain on or off. Others read the
 * `adEvents` slice, which keeps ads and load states by slot too, so the same slot name leads to
 * its flag, its ads and its progress.
 */
import { getFeatureFlags, isFeatureFlagEnabled } from '#/core/featureFlags/readFlags';
import { getDisplayPersonalizedAdsOption } from '#/core/featureFlags/selectors';
import type { RootState } from '#/core/state/types';
import { getPersonalizedAdsOptin } from '#/features/account/consumer/selectors';
import {
  ADS_PROFILE_AD_SLOT1,
  ADS_SHOP_AD_SLOT1,
  ADS_SHOP_AD_SLOT2,
  ADS_STOREFRONT_AD_SLOT1,
} from './constants';
import type { AdEventRecord, AdSlotFlag } from './types';

/** As it was fetched: a developer's override switches a slot, but doesn't configure it. */
export const getAdFlagbySlot = (state: RootState, slot: string) =>
  getFeatureFlags(state)[`kevel_${slot}`] as AdSlotFlag | undefined;

/**
 * Fixes the slot and leaves a selector of the state alone, which can be handed to a selector hook
 * as it is.
 */
const flagOf = (slot: string) => (state: RootState) => getAdFlagbySlot(state, slot);

export const getShopAdsSlot1Flag = flagOf(ADS_SHOP_AD_SLOT1);
export const getShopAdsSlot2Flag = flagOf(ADS_SHOP_AD_SLOT2);
export const getProfileAdsSlot1Flag = flagOf(ADS_PROFILE_AD_SLOT1);
export const getStorefrontAdsSlot1Flag = flagOf(ADS_STOREFRONT_AD_SLOT1);
export const getShopSpotlightFlag = flagOf('shop_spotlight_display');

export const isAdSlotEnabled = (state: RootState, slot: string) =>
  isFeatureFlagEnabled(state, `kevel_${slot}`);

export const getAdmobBannerId = (state: RootState) =>
  getFeatureFlags(state)['admob-ads-banner']?.bannerId as string | undefined;

export const isPersonalizedAdsOptinForUK = (state: RootState): boolean =>
  getDisplayPersonalizedAdsOption(state) && getPersonalizedAdsOptin(state);

/**
 * One shared list, so that a slot without ads gives the same reference on each call. A new `[]`
 * each time would look like a change to hooks that compare by identity.
 */
const NO_ADS: AdEventRecord[] = [];

export const getADClient = (state: RootState) => state.adEvents.adClient;
export const getAds = (state: RootState) => state.adEvents.items;
export const getAdsBySlot = (state: RootState, slot: string) => getAds(state)[slot] ?? NO_ADS;
/**
 * Gives the slot's whole list, and undefined rather than an empty list when the slot has no entry.
 */
export const getProfileBanner = (state: RootState) => getAds(state)[ADS_PROFILE_AD_SLOT1];
export const getHasDoneFirstFetch = (state: RootState) => state.adEvents.hasDoneFirstFetch;
export const getAdsRelevancyScore = (state: RootState) => state.adEvents.adsRelevancyScore;
export const getSponsoredMerchants = (state: RootState) => state.adEvents.sponsoredMerchants;
export const getErrorMessage = (state: RootState) => state.adEvents.errorMessage;

/** Its own load runs, or has ended well or badly. */
export const getWasSlotAskedFor = (state: RootState, slot: string) => {
  // A slot without an entry falls back to `{}`, so both marks are undefined and the answer is
  // false.
  const { isFetchingBySlot, hasDoneFecthBySlot } = state.adEvents.fetchingSlot[slot] ?? {};
  return Boolean(isFetchingBySlot || hasDoneFecthBySlot);
};
