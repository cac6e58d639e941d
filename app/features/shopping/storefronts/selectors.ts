/*
 * Reads storefront data out of the state and the feature flags. Loaded data is held for one store
 * at a time beside the id of its owner, so the selectors that take a storeId compare the two and
 * give nothing on a mismatch. Flag readers cope with a flag that is missing. Selectors with a
 * storeId first return a function of the state, while getAdsOfStore and getStoreById take the
 * state directly.
 */
import { getFeatureFlags, isFeatureFlagEnabled } from '#/core/featureFlags/readFlags';
import { ownEntry } from '#/core/helpers/ownEntry';
import type { RootState } from '#/core/state/types';
import type { AdEventRecord } from '#/features/shopping/ads/types';
import type { StorefrontFlagEntry, StorefrontStore } from './types';

/**
 * Shared empty lists: a fresh [] at each call would look like a change to code that compares by
 * reference.
 */
const NO_ENTRIES: StorefrontFlagEntry[] = [];
const NO_ADS: AdEventRecord[] = [];

export const getIsFetchingStore = (state: RootState) => state.storefronts.isFetchingStore;
export const getHasFetchedStore = (state: RootState) => state.storefronts.store !== null;
export const getStorefrontsErrorMessage = (state: RootState) => state.storefronts.errorMessage;
export const getCombinedStorefront = (state: RootState) => state.storefronts.combinedStorefront;
export const getPersonalizedProductSets = (state: RootState) =>
  state.storefronts.personalizedProductSets;

/** Nothing while another store's is held. */
export const getStorefrontOfStore = (storeId: string) => (state: RootState) =>
  state.storefronts.storefrontStoreId === storeId ? getCombinedStorefront(state) : null;

/**
 * With adsStoreId '12', asking for store '15' gives NO_ADS even if the slot is filled. A slot with
 * no entry gives NO_ADS as well.
 */
export const getAdsOfStore = ({ storefronts }: RootState, storeId: string, slotName: string) =>
  (storefronts.adsStoreId === storeId && storefronts.adEvents[slotName]) || NO_ADS;

/** Stores with a storefront; nothing before the list is loaded. */
export const storefrontEntryList = (state: RootState) => state.storefronts.storefrontEntryList;

/** Gives the stored entry itself, so a card may make its selector anew in every drawing. */
export const getStorefrontEntryById = (storeId: string) => (state: RootState) =>
  storefrontEntryList(state)?.find(({ id }) => id === Number(storeId));

/** Whether that list, not the flag's own, says which stores have a storefront. */
export const isFetchDataFromStorefrontManager = (state: RootState): boolean =>
  Boolean(getFeatureFlags(state)['storefronts-enabled']?.fetchDataFromStorefrontManager);

/**
 * The flag's value is checked at run time, since the cast alone proves nothing: anything but an
 * array counts as no entries.
 */
const getStorefrontsFlag = (state: RootState) => {
  const entries = getFeatureFlags(state)['storefronts-enabled']?.storefronts;
  return Array.isArray(entries) ? (entries as StorefrontFlagEntry[]) : NO_ENTRIES;
};

/**
 * Ids are compared as strings with no conversion, unlike in getStorefrontEntryById, where they are
 * numbers. No match gives undefined.
 */
export const getStorefrontByStoreId = (storeId: string) => (state: RootState) =>
  getStorefrontsFlag(state).find(entry => entry.storeId === storeId);

export const isPersonalizedSetsFeatureEnabled = (state: RootState) =>
  isFeatureFlagEnabled(state, 'shop-storefront-personalized-product');

export const getStorefrontEntryFlag = (state: RootState) =>
  getFeatureFlags(state)['shop-dedicated-storefront-category'] as
    | { title?: string; subTitle?: string }
    | undefined;

/**
 * The general store list comes first; the single store held for storefronts serves when the list
 * lacks the id, and only if its own id matches.
 */
export const getStoreById = (state: RootState, storeId: string): StorefrontStore | null => {
  const { store } = state.storefronts;
  return ownEntry(state.store.items, storeId) ?? (store?.id === storeId ? store : null);
};
