import type { StoreRecord } from '#/features/shopping/stores/types';
import type { InStoreCategoryResource, LocationResource } from './answers';

export interface Point {
  latitude: number;
  longitude: number;
}

export interface MapRegion extends Point {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface LocationRecord extends Partial<Point> {
  id: string;
  fullAddress?: string;
  /** A number followed by "km" or "mi". */
  distanceToUser?: string | null;
  shopName?: string;
}

/** A location whose store the app doesn't hold has nothing but `location`. */
export type LocationStore = Partial<StoreRecord> & { location: LocationRecord };

export interface SelectedStoreLocation {
  /** Chosen in the list, not on the map. */
  shouldZoom: boolean;
  storeLocation?: LocationRecord;
}

/** Days count from 0 for Sunday; a time is four digits of the 24-hour clock. */
export type OpenPeriod = Partial<Record<'open' | 'close', { day: number; time: string }>>;

export interface OpeningPeriod {
  /** The day on which it closes. */
  day?: number;
  open: string | null;
  close: string | null;
}

export interface PlaceDetailsRecord {
  id?: string;
  type?: string;
  phoneNumber?: string;
  businessStatus?: string;
  openNow?: boolean;
  openPeriods?: OpenPeriod[];
  googleMapUrl?: string;
  rating?: number;
  userRatingsTotal?: number;
  priceLevel?: number;
  /** All there is after a failed request. */
  error?: unknown;
}

export interface PlaceSuggestion {
  place_id: string;
  main_text: string;
  description: string;
}

/** Without coordinates where the place couldn't be looked up. */
export interface SelectedLocation extends PlaceSuggestion, Partial<Point> {
  timestamp: string;
}

export interface InStoreCarousel {
  collectionKey: string;
  categorySlug: string;
  includeOffer: boolean;
  title: string;
  stores: (StoreRecord | LocationStore)[];
}

/** Where a list of locations lands: under its key, or without one at the top of the slice. */
export interface FetchTarget {
  collection?: boolean;
  collectionKey?: string;
}

export type LocationItems = Record<string, LocationResource>;

interface FetchFields {
  fetchedGlobalIds: string[];
  fetchedCollectionIds: string[];
  items: LocationItems;
  isFetching: boolean;
  hasDoneFirstGlobalFetch: boolean;
  hasDoneFirstCollectionFetch: boolean;
  errorMessage?: string;
  errorKey?: string;
}

export type LocationCollectionState = Partial<FetchFields>;

export interface LocationPermissionStatus {
  foreground: boolean;
  background: boolean;
}

export interface LocationsState extends FetchFields {
  selectedLocation?: SelectedLocation | null;
  /** How often the consumer has chosen their own position: it may be another each time. */
  ownPositionChoices: number;
  userLocation?: MapRegion;
  /** `userLocation` is the region of the home postcode, or a default. */
  userLocationFallback: boolean;
  permissionStatus: LocationPermissionStatus;
  placeDetails: Partial<Record<string, PlaceDetailsRecord>>;
  searchAutocompleteResults?: PlaceSuggestion[];
  isSearchingAutoComplete: boolean;
  inStoreCarousels: InStoreCarousel[];
  /** Where and when the stores nearby were fetched before anybody looked at them. */
  fetchedAhead?: Point & { at: number };
  inStoreUniqueCarousel?: InStoreCarousel;
  inStoreCategories: { title?: string; categories: InStoreCategoryResource[] };
  /** Named collections: `getLocationCollection` reads one. */
  [collectionKey: string]: unknown;
}
