import type { FavoriteRecord } from '#/features/shopping/favorites/types';

/** A product as the products API sends it. */
export interface ProductItem {
  id: string;
  type: string;
  attributes: {
    name: string;
    main_image_url: string;
    merchant_id: number;
    merchant_name: string;
    merchant_logo_url?: string;
    new_merchant_logo_url: string;
    store_name?: string;
    store_id?: number | null;
    link_to_merchant: string;
    price: string;
    price_formatted?: string | null;
    original_price?: number | string | null;
    original_price_formatted: string | null;
    in_stock: boolean;
    updated_at: string;
    merchant_single_use_payment?: boolean;
    affiliate_network?: string | null;
  };
}

/** Prices are shown as the back-end formatted them. */
export interface ProductRecord {
  id: string;
  type: string;
  name: string;
  mainImage: string;
  merchantId: number;
  merchantName: string;
  merchantLogoUrl: string;
  storeName: string;
  storeId: string;
  productUrl: string;
  price: string;
  priceFormatted: string;
  originalPrice: number | string | null;
  /** Null unless the product is on sale. */
  originalPriceFormatted: string | null;
  inStock: boolean;
  updatedAt: string;
  isSingleUseCardStore: boolean;
  affiliateNetwork: string | null;
  isSponsored?: boolean;
  /** Only in lists that were merged with the favourites. */
  favorite?: FavoriteRecord;
}

export type ProductItems = Record<string, ProductRecord>;

type CollectionSource = 'curated' | 'personalized' | 'sponsored';

interface References {
  data?: { type: string; id: string }[];
}

export interface CollectionItem {
  id: string;
  type: string;
  attributes: {
    name: string;
    slug: string;
    position: number;
    price_range: string | null;
    total_product_count: number;
    source: CollectionSource | null;
    last_updated: string | null;
  };
  relationships?: { children?: References; top_products?: References };
}

export interface CollectionAnswer<Data = CollectionItem> {
  data: Data;
  included?: (CollectionItem | ProductItem)[];
}

export interface ProductCollectionRecord {
  id: string;
  name: string;
  slug: string;
  position: number;
  priceRange: string | null;
  totalProductCount: number;
  source: CollectionSource | null;
  productIds: string[];
  /** As they were sent: views shape them. */
  products: ProductItem[];
  showUpdatedTag: boolean;
  lastUpdated: string | null;
}

export interface NestedProductCollection extends ProductCollectionRecord {
  collectionIds: string[];
  collections: ProductCollectionRecord[];
}

export type ProductListFilter = 'brands' | 'colors' | 'sizes' | 'genders' | 'materials' | 'styles';

/** The values on offer; `price` is the lowest and the highest. */
export type ProductFilterOptions = Partial<Record<ProductListFilter, string[]>> & {
  price?: number[];
};

export type ProductFilterRecord = ProductFilterOptions & { on_sale?: boolean };

interface ProductListLinks {
  next?: string | null;
}

export interface ProductsAnswer {
  data: ProductItem[];
  links?: ProductListLinks;
  meta?: {
    total?: number;
    available_filters?: ProductFilterOptions;
    collection?: { name: string };
  };
}

/** What a search asked for: its further pages ask for the same. */
export interface ProductSearch {
  number: number;
  query: string;
  httpCorrelationId: string;
  filters: ProductFilterRecord & { in_store?: true };
}

export type ProductSearchPrecursor = 'query-suggestion-click' | null;

/** What a category's products were asked with, and the filters that they offer. */
interface CategoryProductList {
  filters: ProductFilterRecord;
  availableFilters: ProductFilterOptions;
}

/** A list's key is a category's id, a collection's key, "search" or "fetchedById". */
type ByList<Value> = Partial<Record<string, Value>>;

export interface ProductsState {
  /** A category's or a collection's list is loading. */
  isFetching: boolean;
  isFetchingInitial: boolean;
  isFetchingPagination: boolean;
  /** Products by id are loading. */
  isFetchingProducts: boolean;
  hasDoneFirstFetch: ByList<{ filters: string[]; sort: string }>;
  fetchedIds: ByList<string[]>;
  links: ByList<ProductListLinks>;
  items: ProductItems;
  errorMessage: string | null;
  errorKey: string | null;
  /** One record for all categories. */
  categoryActiveFilters: ProductFilterRecord;
  categoryLists: ByList<CategoryProductList>;
  /** The category whose products were asked for last. */
  askedCategoryId: string | null;
  isFetchingFilters: boolean;
  activeFilters: string[];
  activeSort: string;
  collectionName: string | null;

  /** Rises with every search and every clearing, so that an overtaken answer is known. */
  searchNumber: number;
  /** The search that `searchResultIds` answer. */
  listedSearch: ProductSearch | null;
  searchResultIds: string[];
  searchAvailableFilters: ProductFilterOptions;
  searchActiveFilters: ProductFilterRecord;
  searchResultsOffset: number;
  searchResultsTotal: number | null;
  isFetchingSearch: boolean;
  isFetchingSearchPagination: boolean;
  searchError: boolean;
  precursorAction: ProductSearchPrecursor;

  recommendedCollections: NestedProductCollection[];
  isFetchingRecommendedCollections: boolean;
  isProductCollectionError: boolean;
  showProductsEducationModal: boolean;
}
