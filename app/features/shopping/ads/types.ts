import type { AdClient } from '#/platform/services/adDecisions.types';

type Id = string | number;

/** The store of an ad that is paid with a single-use card. */
export interface AdSingleUsePayment {
  storeId?: Id;
  merchantId?: Id;
  name?: string;
  logo?: string;
}

export interface AdEventRecord {
  adId?: Id;
  creativeId?: Id;
  flightId?: Id;
  campaignId?: Id;
  advertiserId?: Id;
  impressionUrl?: string;
  /** Counts a click; `clickUrl` is where it leads. */
  clickImpressionUrl?: string;
  storeId?: string;
  merchantId?: string;
  singleUsePayment?: AdSingleUsePayment;
  /** Absent: the ad doesn't expire. */
  endDate?: string;
  /** One of `ADS_BANNER_TYPE`, or whatever the creative names. */
  bannerType: string;
  imageUrl: string;
  clickUrl: string;

  // admob
  unitId?: string;

  // countdown
  endtime?: string;
  timeZone?: string;

  // native and nativeDisplay
  name?: string;
  logo?: string;
  headline?: string;
  caption?: string;
  ctaText?: string;
  dealTeaser?: string;
  dealText?: string;
  dealUrl?: string;
  dealTerms?: string;
  dealCtaTitle?: string;
  disclosureText?: string;

  // native
  ctaTextColor?: string;
  ctaBgColor?: string;
  bgColor?: string;
  headlineColor?: string;
  captionColor?: string;

  // nativeDisplay
  shoppingBagUrl?: string;
  videoUrl?: string;
  /** From the id of a video metric to the address that counts it. */
  events?: Partial<Record<number, string>>;
}

export type AdsBySlot = Record<string, AdEventRecord[]>;

/** Goes with a storefront ad to the screen or sheet that it opens. */
export interface StorefrontAdAnalytics {
  adsPosition?: string;
  adFormat?: string;
  actionArea?: string;
  position?: number;
  context?: string;
}

export interface AdSlotFlag {
  enabled?: boolean;
  ad_zone_ids?: number[];
  ad_count?: number;
  ad_types?: number[];
}

interface SlotFetchState {
  isFetchingBySlot: boolean;
  hasDoneFecthBySlot: boolean;
}

export interface AdvertiserAnswer {
  networkMerchantId: string;
  storeId?: number | null;
  merchantId: number;
  singleUsePayment: boolean;
  name: string;
  logo: string;
}

export interface AdvertisersAnswer {
  storeSearch: AdvertiserAnswer[];
  productSearch: AdvertiserAnswer[];
}

interface SponsoredAdvertiser {
  storeId: string;
  merchantId: number;
  isSingleUseCardStore: boolean;
  name: string;
  logo: string;
}

export interface SponsoredStoreAdvertiser extends SponsoredAdvertiser {
  avd_id: string;
}

export interface SponsoredProductAdvertiser extends SponsoredAdvertiser {
  networkMerchantId: string;
}

export interface RelevancyScoreAnswer {
  /** By flight id. */
  data: Record<string, number>;
}

interface AdsRelevancyScoreState {
  isFetching: boolean;
  scores: Record<string, number>;
  errorKey?: string;
  errorMessage?: string;
}

export interface AdEventsState {
  adClient: AdClient | null;
  isFetching: boolean;
  hasDoneFirstFetch: boolean;
  items: Partial<AdsBySlot>;
  fetchingSlot: Partial<Record<string, SlotFetchState>>;
  sponsoredMerchants: {
    storeSearch: SponsoredStoreAdvertiser[];
    productSearch: SponsoredProductAdvertiser[];
  };
  adsRelevancyScore: AdsRelevancyScoreState;
  errorKey?: string;
  errorMessage?: string;
}
