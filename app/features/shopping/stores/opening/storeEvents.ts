import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient, analyticsTracker, type EventProperties } from '#/core/analytics/facade';
import { fireImpression } from '#/features/shopping/ads/tracking';
import type { StoreFacts } from './storeFacts';

/** Counts the click on a sponsored store, and gives its ad's properties. */
export const trackAndGetAdsTrackingEvents = ({ ad }: Pick<StoreFacts, 'ad'>): EventProperties => {
  if (!ad) return {};
  if (ad.clickImpressionUrl) fireImpression(ad.clickImpressionUrl);
  return {
    adFormat: 'Shop Tile Ad',
    adId: ad.adId,
    adPosition: 'shopTileAd',
    advertiserId: ad.advertiserId,
    campaignId: ad.campaignId,
    creativeId: ad.creativeId,
    flightId: ad.flightId,
  };
};

const identify = ({ url, name, merchantId }: StoreFacts) => ({
  shopUrl: url,
  merchantName: name,
  merchantId,
});

export const logStoreClick = (store: StoreFacts, properties: EventProperties) =>
  amplitudeClient.logEventWithProps(analyticsEventNames.SHOPDIRECTORY_STORE_CLICK, {
    ...identify(store),
    hasOffer: Boolean(store.offer),
    offerButton: false,
    inStoreOnly: store.inStoreOnly,
    ...properties,
  });

export const logOutgoingLink = (outgoingUrl?: string | null) =>
  analyticsTracker.fbTrackEvent('outgoing_link', { outgoingUrl });

export const logOfferBadgeClick = (properties: EventProperties) =>
  amplitudeClient.logEventWithProps(
    analyticsEventNames.SHOPDIRECTORY_OFFER_BADGE_CLICK,
    properties,
  );

export const onFavoriteStorePress = (
  action: 'favorite' | 'unfavorite',
  store: StoreFacts,
  properties: { categoryName?: string; context?: string; pageTitle?: string },
) =>
  amplitudeClient.logEventWithProps(
    action === 'favorite'
      ? analyticsEventNames.SHOPDIRECTORY_STORE_FAVORITE
      : analyticsEventNames.SHOPDIRECTORY_STORE_UNFAVORITE,
    { ...identify(store), ...properties },
  );
