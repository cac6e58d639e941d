import type {
  AdEventRecord,
  AdsBySlot,
  StorefrontAdAnalytics,
} from '#/features/shopping/ads/types';
import type { FavoriteRecord } from '#/features/shopping/favorites/types';
import type { ProductPlacement } from '#/features/shopping/products/cards/types';
import type { ProductRecord } from '#/features/shopping/products/types';
import type { StoreRecord } from '#/features/shopping/stores/types';
import type { COLLECTION_STATUS } from './shapeStorefront';

type CollectionStatus = (typeof COLLECTION_STATUS)[keyof typeof COLLECTION_STATUS];

interface StorefrontEntry {
  /** The store's id. */
  id: number;
  bannerImageUrl: string;
}

export type ProductAnswer = Pick<
  ProductRecord,
  | 'id'
  | 'type'
  | 'name'
  | 'mainImage'
  | 'productUrl'
  | 'price'
  | 'priceFormatted'
  | 'originalPrice'
  | 'originalPriceFormatted'
  | 'inStock'
  | 'updatedAt'
  | 'affiliateNetwork'
>;

export interface StorefrontProduct extends ProductAnswer {
  merchantName: string;
  merchantLogoUrl?: undefined;
  storeId: string;
}

export type GridProduct = StorefrontProduct &
  Pick<ProductRecord, 'merchantId' | 'isSingleUseCardStore'>;

export interface StorefrontCollection<Product = StorefrontProduct> {
  id: string | number;
  name: string;
  slug: string;
  itemsCount: number;
  status: CollectionStatus;
  url: string;
  products: Product[];
}

export interface StorefrontRecord<Product = StorefrontProduct> {
  bannerImageUrl: string;
  logoUrl?: string;
  description: string;
  status: CollectionStatus;
  collections: StorefrontCollection<Product>[];
}

export type StorefrontAnswer = { data: StorefrontRecord<ProductAnswer> };
export type StorefrontListAnswer = { data: StorefrontEntry[] };
export type ProductSetAnswer = { data: ProductAnswer[] };

interface CollectionSettings {
  /** Slugs of the parent's children, as they are shown. */
  order?: string[];
  /** One parent collection. */
  slugName?: string;
  /** Single collections, in place of the parent. */
  slugList?: string[];
}

export interface StorefrontFlagEntry {
  storeId: string;
  bannerImage: string;
  logo?: string;
  collections?: CollectionSettings;
}

/** The manager's has `collections`, the flag's `collections_shop`. */
export interface CombinedStorefront extends Omit<StorefrontRecord, 'collections'> {
  collections?: StorefrontCollection[];
  collections_shop?: CollectionSettings;
}

export interface StorefrontStore extends StoreRecord {
  favorite?: FavoriteRecord;
}

/** How the consumer got to a storefront. */
export interface StorefrontAnalytics
  extends StorefrontAdAnalytics, Omit<ProductPlacement, 'collectionName'> {
  merchantId?: number;
  merchantName?: string;
  spotlightVideoEnabled?: boolean;
}

/** What led to the storefront on show. */
export interface StorefrontVisit {
  adEvent?: AdEventRecord;
  /** From a shared link. */
  sharing?: boolean;
  /** Present when it was a marketing e-mail. */
  source?: unknown;
  analytics: StorefrontAnalytics;
}

export interface StorefrontsState {
  isFetchingStore: boolean;
  isFetchingAds: boolean;
  isFetchingStorefrontIdList: boolean;
  isFetchingPersonalizedProductSets: boolean;
  isFetchingStorefrontFromStorefrontManager: boolean;
  store: StorefrontStore | null;
  adEvents: Partial<AdsBySlot>;
  errorKey?: string;
  errorMessage?: string;
  personalizedProductSets: StorefrontProduct[] | null;
  storefront: StorefrontRecord | null;
  combinedStorefront: CombinedStorefront | null;
  storefrontEntryList: StorefrontEntry[] | null;

  // Whose storefront, suggestions and ads are held or awaited: a swipe back clears nothing.
  storefrontStoreId?: string;
  personalizedStoreId?: string;
  adsStoreId?: string;
}
