import { createSelector } from 'reselect';

import {
  ALL_RECENTLY_VIEWED_CAROUSEL_POSITIONS,
  DEFAULT_SHOP_FEED_HEADER_ORDER,
  type RecentlyViewedCarouselPosition,
  type ShopFeedHeaderSection,
} from '#/core/constants/feed';
import { DEFAULT_SUFFICIENT_LOAD_PROGRESS_THRESHOLD } from '#/core/constants/limits';
import type { RootState } from '#/core/state/types';
import type { GhostCardMerchantConfigs } from '#/features/shopping/singleUseCard/merchant';
import { getFeatureFlag, getFeatureFlags, isFeatureFlagEnabled } from './readFlags';
import type { FeatureFlagRecord } from './types';

/** The whole record, overrides included. */
const record = (flag: string) => (state: RootState) => getFeatureFlag(state, flag);

/** A field, overrides included. */
const field =
  <Value>(flag: string, name: string, fallback: Value) =>
  (state: RootState) =>
    (getFeatureFlag(state, flag)?.[name] as Value | null | undefined) ?? fallback;

/** Several switches of one flag, overrides included. */
const switches = <Name extends string>(flag: string, ...names: Name[]) =>
  createSelector(
    [record(flag)],
    held =>
      Object.fromEntries(names.map(name => [name, held?.[name] ?? false])) as Record<Name, boolean>,
  );

/** A field as it was fetched, without overrides. */
const storedField =
  <Value>(flag: string, name: string) =>
  (state: RootState) =>
    getFeatureFlags(state)[flag]?.[name] as Value | undefined;

/** False while the flag is off, then the field as it was fetched. */
const storedFieldWhenOn =
  <Value>(flag: string, name: string) =>
  (state: RootState) =>
    isFeatureFlagEnabled(state, flag) && (getFeatureFlags(state)[flag]?.[name] as Value);

// Fields and records, overrides included
export const getCreditCheckMultiVariateCopy = field<string | number | false>(
  'credit-check-multivariate-copy',
  'group',
  false,
);
export const getShopProductSearchEnabled = field(
  'shop-search-redesign',
  'productSearchEnabled',
  false,
);
export const getShopSearchStoreSuggestionsFirst = field(
  'shop-search-redesign',
  'storeSuggestionsFirst',
  false,
);
export const getRadarBeaconsEnabled = field('radar-integration', 'beacons', false);
export const getProductsOnBrowseActiveCategories = field<
  { categorySlug: string; locale: string }[]
>('shop-products-on-browse', 'activeCategories', []);
export const getInStoreBrowserDistanceVariations = switches(
  'in-store-locations-browser-distance',
  'showInStoreLabel',
  'showDistanceLabel',
);
export const getCardOnboardingExperimentLmCardBenefitsVariations = switches(
  'card-onboarding-experiment-lm-card-benefits',
  'showInStoreOffers',
);
export const getRegistrationSuccessScreenCardSetupCTA = switches(
  'registration-success-screen-card-setup-CTA',
  'skipCardTutorial',
  'setupCardCTA',
  'isTest',
);
export const getSearchBarVersion = record('search-bar-version');
export const getHideSearchResultsCount = record('hide-search-results-count');
export const getShopTrendingSearches = record('shop-trending-searches');
export const getShopTrendingSearchesV2 = getShopTrendingSearches;
export const getShopTrendingDeals = record('shop-trending-deals');

export const getShopRecentlyViewedItemsCarouselPosition = (
  state: RootState,
): RecentlyViewedCarouselPosition => {
  const position = getFeatureFlag(state, 'shop-recently-viewed-items')?.position;
  return ALL_RECENTLY_VIEWED_CAROUSEL_POSITIONS.find(known => known === position) ?? 'bottom';
};

const NO_CONFIGS: GhostCardMerchantConfigs = {};

/** Settings of the single-use card by merchant. */
export const getGhostCardMerchantConfigs = (state: RootState) => {
  const held = getFeatureFlag(state, 'ghost-card-merchant-configs');
  const configs = held?.enabled
    ? (held.configs as GhostCardMerchantConfigs | undefined)
    : undefined;
  return configs || NO_CONFIGS;
};

const ANY_ORIGIN = ['.*'];

export const getInAppBrowserOriginWhitelist = (state: RootState): string[] => {
  const held = getFeatureFlag(state, 'iab-origin-whitelist');
  return held?.enabled && Array.isArray(held.whitelist) ? held.whitelist : ANY_ORIGIN;
};

export const getInAppBrowserSufficientLoadProgressThreshold = (state: RootState): number => {
  const held = getFeatureFlag(state, 'in-app-browser-sufficient-load-progress-threshold');
  return held?.enabled ? (held.threshold as number) : DEFAULT_SUFFICIENT_LOAD_PROGRESS_THRESHOLD;
};

export const getShopFeedHeaderDisplayInfo = (state: RootState): ShopFeedHeaderSection[] => {
  const held = getFeatureFlag(state, 'shop-feed-display-info');
  const header = held?.enabled ? (held.header as ShopFeedHeaderSection[] | undefined) : undefined;
  return header || DEFAULT_SHOP_FEED_HEADER_ORDER;
};

// Records and fields as they were fetched
export const getShopRecommendedStoresFlag = (state: RootState): FeatureFlagRecord | undefined =>
  getFeatureFlags(state)['recommended-stores'];
export const getOfferTermsExtraText = storedField<string>('offer-terms-extra-text', 'text');
export const getReferDynamicPromoAdvocateCondition = storedField<number>(
  'f2f-v2-promo',
  'advocate_condition',
);
export const getReferDynamicPromoAdvocateValue = storedField<number>(
  'f2f-v2-promo',
  'advocate_promo',
);
export const getReferDynamicPromoFriendCondition = storedField<number>(
  'f2f-v2-promo',
  'friend_condition',
);
export const getReferDynamicPromoFriendValue = storedField<number>('f2f-v2-promo', 'friend_promo');
export const getReferDynamicIndateValue = storedField<number>('f2f-v2-promo', 'indate');
export const getReferLimitCount = storedField<number>('f2f-v2-promo', 'limit');
export const getAuDLCardNumberState = storedField<string[]>(
  'au-id-dl-card-number',
  'dlCardNumberSupportedStateList',
);
export const getAuDisabledDocType = storedField<string[]>('disabled-doc-type', 'auDisabledDocList');
export const getNzDisabledDocType = storedField<string[]>('disabled-doc-type', 'nzDisabledDocList');
export const getGbDisabledDocType = storedField<string[]>('disabled-doc-type', 'gbDisabledDocList');
export const getCreditLimitLoadingTimeout = (state: RootState): number =>
  storedField<number>('credit-limit-loading', 'timeout')(state) ?? 0;
export const getShouldSkipPostCheckoutAdsCardCheck = storedField<boolean>(
  'post-checkout-ads-sup',
  'skipCardCheck',
);
export const getSpotlightDisplayVariation = storedField<string>(
  'kevel_shop_spotlight_display',
  'variation',
);

export const getRegistrationDirectlySystemPushPrompt = storedFieldWhenOn<boolean>(
  'marketing-abtest-register-skip',
  'directlySystemPushPrompt',
);
export const getRegistrationRedesignV1SkipPayment = storedFieldWhenOn<boolean>(
  'marketing-abtest-register-skip',
  'payment',
);
export const getRegistrationRedesignV1SkipPin = storedFieldWhenOn<boolean>(
  'marketing-abtest-register-skip',
  'pin',
);
export const getRegistrationRedesignV1SkipBiometrics = storedFieldWhenOn<boolean>(
  'marketing-abtest-register-skip',
  'biometrics',
);
export const getIsStorefrontEnabledForStoreTile = storedFieldWhenOn<boolean>(
  'storefronts-enabled',
  'enableStoreTile',
);

type SponsoredCategory = FeatureFlagRecord & { id: string | number };

export const getSponsoredCategoryStoresFlag = (state: RootState) =>
  storedFieldWhenOn<SponsoredCategory[]>('shop-sponsored-category-stores', 'categories')(state) ||
  undefined;

export const getSponsoredCategoryStoresFlagbyId = (state: RootState, categoryId: string | number) =>
  getSponsoredCategoryStoresFlag(state)?.find(({ id }) => id === categoryId);
