/*
 * Builds and sends the analytics events of the storefront pages. Small describing helpers turn the
 * store, the visit and its origin into event fields, and each log function spreads them and then
 * adds or overrides its own, so the order within an object decides which value is sent. Events
 * about the page as a whole set their own context; those about actions and collections on it go
 * through logStorefrontEventWithProps, which supplies a default. Several functions accept a
 * missing store and still send the event.
 */
import { amplitudeClient, type EventProperties } from '#/core/analytics/facade';
import { isNativeDisplayEvent } from '#/features/shopping/ads/adKinds';
import { adIdsOf } from '#/features/shopping/ads/tracking';
import type { AdEventRecord } from '#/features/shopping/ads/types';
import type {
  NestedProductCollection,
  ProductCollectionRecord,
} from '#/features/shopping/products/types';
import type { StorefrontAnalytics, StorefrontStore, StorefrontVisit } from './types';

type MaybeStore = StorefrontStore | null | undefined;
type NamedCollection = { id: string | number; name: string };

const CONTEXT = 'storefront';
const SHARE_LINK_CONTEXT = 'storefront-share-link';
export const EMAIL_CONTEXT = 'marketing-email';

/**
 * Fills in 'storefront' when props have no context; one that is given, such as in `place` of a
 * store click, is kept.
 */
const logStorefrontEventWithProps = (name: string, props: EventProperties) =>
  amplitudeClient.logEventWithProps(name, { ...props, context: props.context ?? CONTEXT });

/**
 * With no store the keys are still there, each undefined.
 */
const describeStore = (store: MaybeStore) => ({
  merchantId: store?.merchantId,
  merchantName: store?.name,
  shopUrl: store?.storeUrl,
  storeId: store?.id,
});

/**
 * categoryName is sent as the original one, which leaves categoryName itself free for the
 * collection being reported.
 */
const describeOrigin = (analytics: StorefrontAnalytics) => ({
  originalContext: analytics.originalContext,
  originalPosition: analytics.originalPosition,
  originalAdPosition: analytics.originalAdPosition,
  originalCategoryName: analytics.categoryName,
});

/**
 * A shared link outranks an e-mail, and both outrank the visit's own area: with sharing true and a
 * source present, actionArea is 'Share Link'. The three store flags are left out altogether when
 * there is no store, rather than sent as false.
 */
const describeVisit = (
  store: MaybeStore,
  { adEvent, sharing, source, analytics }: StorefrontVisit,
) => ({
  ...adIdsOf(adEvent),
  ...describeStore(store),
  categoryName: analytics.categoryName,
  adPosition: analytics.adsPosition,
  adFormat: analytics.adFormat,
  actionArea: (sharing && 'Share Link') || (source ? 'Marketing Email' : analytics.actionArea),
  position: analytics.position,
  ...(store && {
    isFavorite: Boolean(store.favorite),
    isSingleUseCardStore: store.isSingleUseCardStore,
    hasOffer: Boolean(store.offerUrl),
  }),
});

/**
 * The ad's video is reported only if there is an ad, it is a native display one and the spotlight
 * video is enabled for this visit.
 */
const getVideo = (adEvent: AdEventRecord | undefined, analytics: StorefrontAnalytics) =>
  adEvent && isNativeDisplayEvent(adEvent) && analytics.spotlightVideoEnabled
    ? adEvent.videoUrl
    : '';

/**
 * Context and merchantName follow the spread, so the merchant name comes from the visit and not
 * from the store.
 */
export const logStorefrontViewedEvent = (store: StorefrontStore, visit: StorefrontVisit) =>
  amplitudeClient.logEventWithProps('ShopDirectory - Storefront Page - Viewed', {
    ...describeVisit(store, visit),
    context: visit.sharing ? SHARE_LINK_CONTEXT : visit.analytics.originalContext,
    merchantName: visit.analytics.merchantName,
    video: getVideo(visit.adEvent, visit.analytics),
  });

/**
 * The store may be missing here, as the page can fail before one is found. The context is chosen
 * in the order shared link, e-mail, original context.
 */
export const logStorefrontErrorEvent = (
  store: MaybeStore,
  visit: StorefrontVisit,
  errorReason: string,
) =>
  amplitudeClient.logEventWithProps('ShopDirectory - Storefront Page - Error', {
    ...describeVisit(store, visit),
    context:
      (visit.sharing && SHARE_LINK_CONTEXT) ||
      (visit.source ? EMAIL_CONTEXT : visit.analytics.originalContext),
    errorReason,
  });

/**
 * shopUrl comes after the store's fields, so the ad's clickUrl is sent in place of storeUrl.
 */
export const logSheetEntryClick = (
  store: MaybeStore,
  adEvent: AdEventRecord,
  analytics: StorefrontAnalytics = {},
) =>
  amplitudeClient.logEventWithProps('ShopDirectory - Storefront Entry - Click', {
    ...adIdsOf(adEvent),
    ...describeStore(store),
    context: analytics.context,
    shopUrl: adEvent.clickUrl,
    adPosition: analytics.adsPosition,
    adFormat: analytics.adFormat,
    actionArea: analytics.actionArea,
    position: analytics.position,
    video: getVideo(adEvent, analytics),
  });

/**
 * The isFavorite argument picks the event name; store.favorite is not looked at.
 */
export const logStorefrontFavoriteEvent = (
  store: StorefrontStore,
  isFavorite: boolean,
  analytics: StorefrontAnalytics,
) =>
  logStorefrontEventWithProps(
    isFavorite ? 'ShopDirectory - Store - Favorite' : 'ShopDirectory - Store - UnFavorite',
    { ...describeStore(store), ...describeOrigin(analytics) },
  );

/**
 * One function serves two events: false logs the press on the share button, true a share that went
 * through.
 */
export const logStorefrontShareEvent = (
  store: StorefrontStore,
  hasSucceeded: boolean,
  shareUrl: string | undefined,
  analytics: StorefrontAnalytics,
) =>
  logStorefrontEventWithProps(
    hasSucceeded
      ? 'ShopDirectory - Storefront Page - Successful Share'
      : 'ShopDirectory - Storefront Page - Share Button Click',
    { ...describeStore(store), ...describeOrigin(analytics), shareUrl },
  );

/** A press that leads from the storefront to the store. `place` says which. */
export const logStorefrontStoreClick = (
  store: StorefrontStore,
  { adEvent, analytics }: Pick<StorefrontVisit, 'adEvent' | 'analytics'>,
  place: EventProperties,
) =>
  logStorefrontEventWithProps('ShopDirectory - Store - Click', {
    ...describeStore(store),
    ...describeOrigin(analytics),
    hasOffer: Boolean(store.offerText || store.offerUrl),
    isFavorite: Boolean(store.favorite),
    isSingleUseCardStore: store.isSingleUseCardStore,
    inStoreOnly: store.inStoreOnly,
    paid: Boolean(store.affiliateNetwork),
    adNetwork: store.affiliateNetwork,
    originalCampaignId: adEvent?.campaignId,
    originalFlightId: adEvent?.flightId,
    ...place,
  });

/**
 * The visit's position is sent as originalPosition, replacing the value from describeOrigin. The
 * collection's id and name each go out under both a category and a collection key.
 */
export const logStorefrontAdsProductsViewedEvent = (
  store: MaybeStore,
  productIds: string[],
  collection: NamedCollection | undefined,
  analytics: StorefrontAnalytics,
) =>
  logStorefrontEventWithProps('ShopDirectory - Storefront Product Collection - Viewed', {
    ...describeStore(store),
    ...describeOrigin(analytics),
    originalPosition: analytics.position,
    productIds,
    categoryId: collection?.id,
    collectionId: collection?.id,
    categoryName: collection?.name,
    collectionName: collection?.name,
    collectionSource: analytics.collectionSource,
  });

/**
 * Reports a single collection or a parent with children through the function above. Without a
 * single collection, the children's ids are joined: ['a', 'b'] and ['c'] give ['a', 'b', 'c'].
 */
export const logStorefrontProductsViewedEvent = (
  store: MaybeStore,
  collection: ProductCollectionRecord | undefined,
  nested: NestedProductCollection | undefined,
  analytics: StorefrontAnalytics,
) => {
  // The source is the single collection's own if there is one; otherwise the parent's, or failing
  // that the first child's. With no children the ids are an empty list.
  const children = nested?.collections ?? [];
  logStorefrontAdsProductsViewedEvent(
    store,
    collection?.productIds ?? children.flatMap(({ productIds }) => productIds),
    collection ?? nested,
    {
      ...analytics,
      collectionSource: collection ? collection.source : (nested?.source ?? children[0]?.source),
    },
  );
};
