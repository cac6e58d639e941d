import type { Resource } from '../answers';
import type { StoreRecord } from '../types';

export interface CategoryRecord {
  id: string;
  type?: string;
  name: string;
  slug: string;
  /** Bold in menus. */
  highlighted?: boolean;
  position?: number;
  storesUrl?: string;
  featuredStoresUrl?: string | null;
  pinned?: boolean;
  children?: Resource[];
  topStores?: Resource[];
  /** Ids of `CategoryStoreJoin`s. */
  topStoresCategories?: Resource[];
  /** HTML. */
  pageDescription?: string;
}

interface NavigationFields {
  /** An entry that opens its `link`, not a category. */
  isLink: boolean;
  link?: string | null;
  parentId?: number | string | null;
  color: string | null;
  updatedAt?: string;
}

export interface NavigationItemRecord extends CategoryRecord, NavigationFields {}

/** A category of either generation. */
export interface Category extends CategoryRecord, Partial<NavigationFields> {}

export interface ResolvedCategoryRecord extends Category {
  children?: Category[];
}

export interface RecommendedCategoryRecord extends CategoryRecord {
  topStores: StoreRecord[];
}

export interface FoundCategory extends Category {
  /** Set on a child that is listed because its parent matched. */
  parent?: Category;
}

/** The pictures that a store shows inside one category. */
export interface CategoryStoreJoin {
  id: string;
  storeId?: string;
  categoryId?: string;
  mainImage?: string | null;
  featuredImage?: string | null;
}

interface CategoryProductJoin {
  categoryId: string;
  productId: string;
  mainImage: string;
}

export type CategoryScreenTab = 'stores' | 'products';

export type CategoryItems = Record<string, Category>;

export interface CategoriesState {
  isFetching: boolean;
  isFetchingFeatured: boolean;
  isFetchingSearch: boolean;
  isFetchingRecommended: boolean;
  isFetchingChips: boolean;
  hasDoneFirstFetch: boolean;
  searchResults: FoundCategory[];
  items: CategoryItems;
  navigationItems: CategoryItems;
  fetchedIds: string[];
  fetchedIdsV3: string[];
  featuredCategoryIds: string[];
  categoryChips: CategoryItems;
  categoryChipsOrder: string[];
  errorMessage: string | null;
  errorKey: string | null;
  categoriesStoresJoining: Record<string, CategoryStoreJoin>;
  categoriesProductsJoining: Record<string, CategoryProductJoin>;
  searchError: string | null;
  screenTabItemType: CategoryScreenTab;
}
