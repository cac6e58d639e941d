import { getBuildNumber } from '#/core/config/deviceFacts';
import { getFeatureFlags } from '#/core/featureFlags/readFlags';
import {
  getAdsRelevancyScoreEnabled,
  getShopAdsSlot2RefactorEnabled,
  getShopFeedAdUnitEnabled,
  getShopFeedForAuthEnabled,
  getSpotlightVideoEnabled,
} from '#/core/featureFlags/selectors';
import { getCountryCode } from '#/core/requests/context';
import type { RootState } from '#/core/state/types';
import { getAddress } from '#/features/account/consumer/selectors';
import { getFeed } from '#/features/shopping/feed/selectors';
import type { AdPlacement } from '#/platform/services/adDecisions.types';
import {
  ADS_PROFILE_AD_SLOT1,
  ADS_SHOP_AD_SLOT1,
  ADS_SHOP_AD_SLOT2,
  ADS_STOREFRONT_AD_SLOT1,
  KEVEL_VIDEO_AD_TYPE,
  KEVEL_VIDEO_METRICS_IDS,
  SHOP_TILE_AD_TYPE,
} from '../constants';
import { getAdFlagbySlot, getShopSpotlightFlag, isAdSlotEnabled } from '../selectors';

/** What to ask for in a slot, as its flag or its unit of the feed says. */
type Slot = Pick<AdPlacement, 'divName' | 'zoneIds' | 'count' | 'adTypes'>;

export const FLAG_SLOTS = [ADS_SHOP_AD_SLOT1, ADS_SHOP_AD_SLOT2, ADS_PROFILE_AD_SLOT1];

export const getAreAdUnitsInFeed = (state: RootState) =>
  getShopFeedForAuthEnabled(state) && getShopFeedAdUnitEnabled(state);

const getFeedUnits = (state: RootState) =>
  getFeed(state).flatMap(item => (item?.component === 'AdUnit' && item.data ? [item.data] : []));

const slotOfFlag = (state: RootState, divName: string): Slot => {
  const flag = getAdFlagbySlot(state, divName);
  return { divName, zoneIds: flag?.ad_zone_ids, count: flag?.ad_count, adTypes: flag?.ad_types };
};

const appProperties = () => ({ build: Number(getBuildNumber()), country: getCountryCode() });

const consumerProperties = (state: RootState) => ({
  ...appProperties(),
  state: getAddress(state)?.state ?? undefined,
});

const rankedProperties = (state: RootState) => ({
  ...consumerProperties(state),
  adsScoreRanking: getAdsRelevancyScoreEnabled(state),
});

const shopProperties = (state: RootState) => ({
  ...rankedProperties(state),
  storefront: (getFeatureFlags(state)['storefronts-enabled']?.variation ?? 'off') as string,
});

const withVideoMetrics = (state: RootState, { divName, zoneIds, count, adTypes }: Slot) => {
  const mayBeVideo = adTypes?.includes(KEVEL_VIDEO_AD_TYPE) && getSpotlightVideoEnabled(state);
  return { divName, zoneIds, count, adTypes, eventIds: mayBeVideo ? KEVEL_VIDEO_METRICS_IDS : [] };
};

export const getFeedPlacements = (state: RootState): AdPlacement[] =>
  getFeedUnits(state)
    .filter(unit => isAdSlotEnabled(state, unit.divName) && !unit.lazyLoading)
    .map(unit => ({ ...withVideoMetrics(state, unit), properties: rankedProperties(state) }));

const flagPlacement = (state: RootState, name: string): AdPlacement => {
  const slot = slotOfFlag(state, name);
  if (name === ADS_PROFILE_AD_SLOT1) return { ...slot, properties: rankedProperties(state) };
  const properties = shopProperties(state);
  if (name === ADS_SHOP_AD_SLOT1) return { ...slot, properties };
  const spotlightTypes = getShopSpotlightFlag(state)?.ad_types ?? [];
  const adTypes = [...new Set([...(slot.adTypes ?? []), ...spotlightTypes])];
  return { ...slot, adTypes, eventIds: KEVEL_VIDEO_METRICS_IDS, properties };
};

export const getFlagPlacements = (state: RootState): AdPlacement[] =>
  FLAG_SLOTS.filter(name => isAdSlotEnabled(state, name))
    .filter(name => name !== ADS_SHOP_AD_SLOT2 || !getShopAdsSlot2RefactorEnabled(state))
    .map(name => flagPlacement(state, name));

export const getSlotPlacement = (state: RootState, name: string, preload: boolean): AdPlacement => {
  const slot =
    getAreAdUnitsInFeed(state) && !preload
      ? (getFeedUnits(state).find(({ divName }) => divName === name) ?? { divName: name })
      : slotOfFlag(state, name);
  return { ...withVideoMetrics(state, slot), properties: shopProperties(state) };
};

export const getStorefrontPlacement = (state: RootState, storeId: string): AdPlacement => ({
  ...slotOfFlag(state, ADS_STOREFRONT_AD_SLOT1),
  properties: { ...consumerProperties(state), storeId },
});

export const tilePlacements = (category: string | number, size: number): AdPlacement[] =>
  Array.from({ length: size }, (_, index) => ({
    divName: `position${index + 1}`,
    count: 1,
    adTypes: [SHOP_TILE_AD_TYPE],
    properties: { ...appProperties(), category, position: index + 1 },
  }));
