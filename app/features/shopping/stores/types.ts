import type { LocationRecord } from '#/features/inStore/locations/types';
import type { AdEventRecord } from '#/features/shopping/ads/types';
import type { PageLinks } from './answers';
import type { SUPPORTED_STORE_FILTERS, SUPPORTED_STORE_SORT_OPTIONS } from './shopLayoutConstants';

export type StoreFilter = (typeof SUPPORTED_STORE_FILTERS)[number];
export type StoreSortOption = (typeof SUPPORTED_STORE_SORT_OPTIONS)[number];

export interface StoreRecord {
  id: string;
  name: string;
  highlight?: unknown;
  mainImage: string;
  featuredImage: string;
  logo: string;
  bannerImage?: string | null;
  hasLocations: boolean;
  hasServices?: boolean;
  offerText?: string | null;
  offerTerms?: string | null;
  offerUrl?: string | null;
  offerCtaTitle?: string | null;
  offerActive?: boolean | null;
  offerStartDate?: string | null;
  offerEndDate?: string | null;
  offerCouponCode?: string | null;
  offerMinPurchase?: number | null;
  offerTeaser?: string | null;
  merchantId: number;
  inStoreOnly?: boolean;
  selectLocationsOnly?: boolean;
  isSingleUseCardStore: boolean;
  location?: LocationRecord;
  offerInStore?: boolean | null;
  offerOnline?: boolean | null;
  affiliateNetwork?: string | null;
  /** The loyalty tier that a gift-card store is meant for. */
  tierLevel?: string | null;
  description?: string | null;
  /** A store first met in a search has none: `getStoreUrl` reads either address. */
  storeUrl?: string;
  /** The address that a search gave. */
  organicStoreUrl?: string;

  // Only on the copy that stands in a sponsored place
  key?: string;
  adEvent?: AdEventRecord;
}

export interface SponsoredStoreRecord extends StoreRecord {
  key: string;
  adEvent: AdEventRecord;
}

export type StoreItems = Record<string, StoreRecord>;

/** What a listing needs of its category. */
export interface ListedCategory {
  id: string;
  slug?: string;
  storesUrl?: string;
  featuredStoresUrl?: string | null;
}

export interface SponsoredSlots {
  isFetching: boolean;
  hasDoneFirstFetch: boolean;
  /** One entry a place, null where it has no ad. */
  storeAds: (AdEventRecord | null)[];
}

type ByCategory<Value> = Partial<Record<string, Value>>;

export interface StoreState {
  isFetching: boolean;
  isFetchingFeatured: boolean;
  isFetchingRecommended: boolean;
  isFetchingRecommendedInStore: boolean;
  isFetchingSearch: boolean;
  isFetchingPagination: boolean;
  isFetchingFilters: boolean;
  /** What was active when the category's last listing arrived, and the address that it came from. */
  hasDoneFirstFetch: ByCategory<{
    filters: StoreFilter[];
    sort: StoreSortOption;
    storesUrl?: string;
  }>;
  items: StoreItems;
  /** The lists of content pages and storefront entries. Their stores are not in `items`. */
  categoryStores: ByCategory<StoreRecord[]>;
  featuredCategoryStores: ByCategory<StoreItems>;
  recommendedStores: StoreRecord[];
  recommendedInStoreStores: StoreRecord[];
  links: ByCategory<PageLinks>;
  searchResults: StoreRecord[];
  searchError: boolean;
  searchAutocompleteResults: StoreRecord[];
  fetchedIds: ByCategory<string[]>;
  searchLinksNext: string | null;
  searchResultsCount: number | null;
  /** Rises with every search and every clearing. */
  searchNumber: number;
  errorKey: string | null;
  errorMessage: string | null;
  /** Compared by identity: every change makes a new list, and nothing else does. */
  activeFilters: StoreFilter[];
  activeSort: StoreSortOption;
  /** What clearing the filters leaves: In-Store has only stores that can be visited. */
  lastingFilters: StoreFilter[];
  storeStackDidMount: boolean;
  sponsoredCategoryStores: ByCategory<SponsoredSlots>;
  trendingDealStores?: StoreRecord[];
}
