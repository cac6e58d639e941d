export interface FeedOffer {
  text: string;
  url: string;
  teaser: string;
  terms: string;
  ctaTitle: string;
  affiliateNetwork: string | null;
  startsAt: string;
  endsAt: string;
  isActive: boolean;
  isSponsored: boolean;
  isInStore: boolean;
  isOnline: boolean;
  couponCode: string;
  minimumPurchaseThreshold: number;
}

export interface FeedStoreAd {
  adId: string;
  creativeId: string;
  flightId: string;
  campaignId: string;
  advertiserId: string;
  impressionUrl: string;
  clickImpressionUrl: string;
}

export interface FeedStoreRecord {
  id: string;
  url: string;
  name: string;
  isSingleUseCardStore: boolean;
  resources: { logoUrl: string; imageUrl: string; bannerImageUrl: string };
  merchant: { id: string };
  inStore?: { isInStoreOnly: boolean; isSelectLocationsOnly: boolean };
  offer?: FeedOffer;
  ads?: FeedStoreAd;
}

export interface FeedCategory {
  id: string;
  name: string;
  slug: string;
  isHighlighted: boolean;
  /** Where the store directory lists the category's stores. */
  resources: { storesUrl: string };
  stores: FeedStoreRecord[];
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

export interface FeedProductCollection {
  id: string;
  name: string;
  slug: string;
  priceRange: string;
  totalProductCount: number;
  lastUpdated: string | null;
  source: string;
  position: number;
  products: FeedProduct[];
}

export interface FeedAdUnitData {
  divName: string;
  zoneIds: number[];
  count: number;
  adTypes: number[];
  lazyLoading: boolean | null;
}

/** A section of the shop's home feed, named by the component that draws it. */
export type FeedItem =
  | { component: 'CategoryStoresCarousel'; data: { category: FeedCategory } }
  | { component: 'ProductCollectionCarousel'; data: { productCollection: FeedProductCollection } }
  | { component: 'BuilderSection'; data: { index: number } }
  | { component: 'AdUnit'; data: FeedAdUnitData }
  | {
      component:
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
    };
