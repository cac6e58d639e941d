/** A store inside a category of the feed. The directory's own `StoreRecord` has another shape. */
export interface FeedStoreRecord {
  id: string;
  url: string;
  name: string;
  isSingleUseCardStore: boolean;
  resources: { logoUrl: string; imageUrl: string; bannerImageUrl?: string };
  merchant: { id: string };
  /** Only for a store with physical locations. */
  inStore?: { isInStoreOnly?: boolean; isSelectLocationsOnly?: boolean } | null;
  offer?: FeedStoreOffer | null;
  /** The ad decision that placed a sponsored store. */
  ads?: FeedStoreAds;
}

export interface FeedStoreOffer {
  text?: string | null;
  url?: string | null;
  teaser?: string | null;
  terms?: string | null;
  ctaTitle?: string | null;
  affiliateNetwork?: string | null;
  startsAt?: string;
  endsAt?: string;
  isActive?: boolean;
  isSponsored?: boolean;
  isInStore?: boolean | null;
  isOnline?: boolean | null;
  couponCode?: string;
  minimumPurchaseThreshold?: number;
}

interface FeedStoreAds {
  adId?: string | number;
  creativeId?: string | number;
  flightId?: string | number;
  campaignId?: string | number;
  advertiserId?: string | number;
  impressionUrl?: string;
  clickImpressionUrl?: string;
}

export interface FeedCategory {
  id: string;
  name: string;
  slug: string;
  isHighlighted: boolean;
  resources: { storesUrl: string };
  stores: FeedStoreRecord[];
}

interface FeedAdUnitData {
  divName: string;
  zoneIds: number[];
  count: number;
  adTypes: number[];
  /** The slot asks for its ads only when it first comes into view. */
  lazyLoading: boolean | null;
}

export interface FeedProduct {
  id: string;
  name: string;
  url: string;
  price: string;
  sale: { percentOff: string; originalPrice: string } | null;
  resources: { imageUrl: string };
  merchant: {
    id: string;
    name: string;
    isSingleUsePayment: boolean;
    affiliateNetwork: string | null;
  };
  store: { id: string; name: string };
}

interface FeedCollectionHeader {
  id: string;
  name: string;
  slug: string;
  priceRange: string;
  lastUpdated: string | null;
  source: string;
  position: number;
}

interface FeedSingleCollection extends FeedCollectionHeader {
  totalProductCount: number;
  products: FeedProduct[];
}

interface FeedCollectionOfCollections extends FeedCollectionHeader {
  totalProductCount: string;
  collections: FeedSingleCollection[];
}

export type FeedProductCollection = FeedSingleCollection | FeedCollectionOfCollections;

/** The sections for which the app has or loads the data itself. */
type PlainSectionName =
  | 'WhatIsLumora'
  | 'CategoryChipsMenu'
  | 'PromoEvents'
  | 'ProductCollectionBlock'
  | 'AdBanner'
  | 'AdBanner1'
  | 'LoyaltyOffersContainer'
  | 'LoyaltyGiftCardShopSection'
  | 'FirstSixtyDaysQuestCard'
  | 'StorefrontEntry'
  | 'LoyaltyGPCContainer'
  | 'RecommendedStores'
  | 'AdmobBanner';

/** A section as the shop service sends it, unchecked: its name may be none of these, and its data may lack. */
export type FeedItem =
  | { component: 'CategoryStoresCarousel'; data?: { category?: FeedCategory } }
  | { component: 'BuilderSection'; data?: { index?: number } }
  | { component: 'AdUnit'; data?: FeedAdUnitData }
  | { component: 'ProductCollectionCarousel'; data?: { productCollection?: FeedProductCollection } }
  | { component: PlainSectionName; data?: undefined };

export type FeedEntry = FeedItem | null;

export interface FeedState {
  isFetching: boolean;
  feed: FeedEntry[];
  feedCurrentPage: number;
  isFeedFullyPaginated: boolean;
  errorMessage: string | null;
  errorKey: string | null;
}

/** Where in the app a section stands, for its events. */
export interface FeedAnalytics {
  context: string;
}
