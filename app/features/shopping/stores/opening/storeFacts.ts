import type { FeedStoreRecord } from '#/features/shopping/feed/types';
import { feedOfferNotExpired } from '#/features/shopping/offers/offerEnd';
import { getStoreUrl } from '../getStoreUrl';
import type { StoreRecord } from '../types';

interface StoreAd {
  adId?: unknown;
  advertiserId?: unknown;
  campaignId?: unknown;
  creativeId?: unknown;
  flightId?: unknown;
  impressionUrl?: string | null;
  clickImpressionUrl?: string | null;
}

/** What cards and tiles read of a store, whether it came from the directory or from the feed. */
export interface StoreFacts {
  id: string;
  name: string;
  url?: string;
  merchantId?: string | number;
  mainImage?: string;
  featuredImage?: string;
  logo?: string;
  isSingleUseCardStore?: boolean;
  inStoreOnly?: boolean;
  offer?: { teaser?: string | null; isInStore?: boolean | null; isOnline?: boolean | null };
  ad?: StoreAd | null;
}

export const factsOfStore = (store: StoreRecord): StoreFacts => ({
  id: store.id,
  name: store.name,
  url: getStoreUrl(store),
  merchantId: store.merchantId,
  mainImage: store.mainImage,
  featuredImage: store.featuredImage,
  logo: store.logo,
  isSingleUseCardStore: store.isSingleUseCardStore,
  inStoreOnly: store.inStoreOnly,
  offer:
    store.offerText || store.offerUrl
      ? { teaser: store.offerTeaser, isInStore: store.offerInStore, isOnline: store.offerOnline }
      : undefined,
  ad: store.adEvent,
});

export const factsOfFeedStore = (store: FeedStoreRecord): StoreFacts => ({
  id: store.id,
  name: store.name,
  url: store.url,
  merchantId: store.merchant?.id,
  mainImage: store.resources?.imageUrl,
  logo: store.resources?.logoUrl,
  isSingleUseCardStore: store.isSingleUseCardStore,
  inStoreOnly: store.inStore?.isInStoreOnly,
  offer: (feedOfferNotExpired(store) && store.offer) || undefined,
  ad: store.ads,
});
