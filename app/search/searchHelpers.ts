import type { ProductFilterRecord } from '../products/types';

export const searchQueryEmpty = (query: string): boolean => !query.trim();

export const includesFilteredKeyword = (title: string) => title.toLowerCase().includes('gift card');

export const sortFilterOptionsChanged = (
  storeSort: string,
  storeFilters: readonly string[],
  productFilters: ProductFilterRecord,
) => storeSort !== 'relevance' || storeFilters.length > 0 || Object.keys(productFilters).length > 0;

const NARROWEST_PRICE_RANGE = 5;

/** The upper end of a price range that is wide enough to choose from. */
export const adjustHighPriceFilterDistance = (low: number, high: number) => {
  const minimum = Math.max(Math.ceil(low / 2), NARROWEST_PRICE_RANGE);
  return Math.abs(high - low) < minimum ? high + minimum : high;
};
