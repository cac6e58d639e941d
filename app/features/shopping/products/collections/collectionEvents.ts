import type { CollectionAnalytics } from './types';

export const COLLECTION_CLICK = 'ShopDirectory - Collection List - Click';
export const GROUP_CLICK = 'ShopDirectory - Collection of Collections List - Click';

/** The keys that go with a product's events. Callers' records may hold others. */
export const placementOf = (analytics?: CollectionAnalytics) => ({
  context: analytics?.context,
  pageTitle: analytics?.pageTitle,
  pageSlug: analytics?.pageSlug,
  adPosition: analytics?.adPosition,
  adFormat: analytics?.adFormat,
  actionArea: analytics?.actionArea,
  originalContext: analytics?.originalContext,
  originalPosition: analytics?.originalPosition,
  originalAdPosition: analytics?.originalAdPosition,
  originalCategoryName: analytics?.originalCategoryName,
  adId: analytics?.adId,
  advertiserId: analytics?.advertiserId,
  campaignId: analytics?.campaignId,
  creativeId: analytics?.creativeId,
  flightId: analytics?.flightId,
});
