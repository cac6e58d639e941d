import type { FeatureFlagRecord } from '#/core/featureFlags/types';
import type { ProductFilterRecord } from '#/features/shopping/products/types';
import { DEFAULT_STORE_SORT_OPTION } from '#/features/shopping/stores/shopLayoutConstants';

export const searchQueryEmpty = (query: string): boolean => !query.trim();

export const includesFilteredKeyword = (title: string) => title.toLowerCase().includes('gift card');

export const sortFilterOptionsChanged = (
  storeSort: string,
  storeFilters: readonly string[],
  productFilters: ProductFilterRecord,
) =>
  storeSort !== DEFAULT_STORE_SORT_OPTION ||
  storeFilters.length > 0 ||
  Object.keys(productFilters).length > 0;

const NARROWEST_PRICE_RANGE = 5;

/** The upper end of a price range that is wide enough to choose from. */
export const adjustHighPriceFilterDistance = (low: number, high: number) => {
  const minimum = Math.max(Math.ceil(low / 2), NARROWEST_PRICE_RANGE);
  return Math.abs(high - low) < minimum ? high + minimum : high;
};

/** How analytics name the search bar's generation. */
export const getSearchVersion = (searchBarVersion?: FeatureFlagRecord) =>
  `SearchV${searchBarVersion?.enabled ? String(searchBarVersion.version) : 2}`;

/** A letter more or less is still the search before. */
export const isNewSearch = (query: string, previous?: string | null) =>
  !previous ||
  Math.abs(query.length - previous.length) > 1 ||
  !(query.includes(previous) || previous.includes(query));
