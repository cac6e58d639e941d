import type { PlaceSuggestion, Point } from '#/features/inStore/locations/types';
import type { CatalogOffer, SponsoredSearchAd } from './sponsored/types';

export type SearchContext = 'in-store' | 'search' | 'shop' | 'location-search';

/** Whose search it is: the shop's, or that of the tab In-Store. */
export type SearchPlace = 'shop' | 'in-store';

interface QuerySuggestionEntry {
  id: string;
  querySuggestion: string;
}

export interface QuerySuggestionsAnswer {
  data: { id: string; attributes: { query_suggestion: string } }[];
}

export interface RecommendedStoresAnswer {
  data?: { id: number; stores?: { id: number | string; type: string }[] }[];
}

export interface ShopItemReference {
  id: string;
  type: 'SHOP' | 'PRODUCT';
  timestamp: string;
}

/** What the location search finds. */
export type Place = PlaceSuggestion & Partial<Point>;

export type RecentLocation = Place & { timestamp: string };

export interface SearchState {
  hasDoneSearch: boolean;
  isFetchingSearch: boolean;
  /** Whether suggestions were asked for since the query changed. */
  isSearchSent: boolean;
  /** As typed: not trimmed. */
  searchQuery: string;
  httpCorrelationId: string;
  /** The query for which suggestions were last asked. */
  suggestedQuery: string;
  querySuggestions: QuerySuggestionEntry[];
  querySuggestionsError: boolean;
  recentSearches: string[];
  recentSelectedLocations: RecentLocation[];
  recentlyViewedShopItems: ShopItemReference[];
  /** The query of `sponsoredResults`, as the ad service echoes it. */
  sponsoredSearchQuery: string;
  sponsoredResults: SponsoredSearchAd[];
  /** The query of `sponsoredProductResults`, as it was typed. */
  sponsoredProductQuery: string;
  sponsoredProductResults: CatalogOffer[];
  recommendedSUPStores: string[];
}
