import type { RootState } from '../state/types';

interface SearchSlice {
  search?: { searchQuery?: string; recommendedSUPStores?: string[] };
}

export const getSearchQuery = (state: RootState & SearchSlice): string =>
  state.search?.searchQuery ?? '';

export const searchQueryEmpty = (query: string): boolean => !query.trim();

/** Ids of the stores that take the single-use card; none before they are loaded. */
export const getRecommendedSUPStores = (state: RootState & SearchSlice) =>
  state.search?.recommendedSUPStores;
