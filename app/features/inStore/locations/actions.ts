import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { StoresAnswer } from '#/features/shopping/stores/answers';
import type {
  CarouselsAnswer,
  GeocodeAnswer,
  InStoreCategoriesAnswer,
  LocationsAnswer,
  PlaceDetailsResource,
} from './answers';
import type {
  FetchTarget,
  InStoreCarousel,
  LocationPermissionStatus,
  MapRegion,
  PlaceSuggestion,
  Point,
  SelectedLocation,
} from './types';

export const LIST_LOCATIONS_REQUEST = 'LIST_LOCATIONS_REQUEST';
export const LIST_LOCATIONS_SUCCESS = 'LIST_LOCATIONS_SUCCESS';
export const LIST_LOCATIONS_FAILURE = 'LIST_LOCATIONS_FAILURE';

export const LIST_MULTI_LOCATIONS_REQUEST = 'LIST_MULTI_LOCATIONS_REQUEST';
export const LIST_MULTI_LOCATIONS_SUCCESS = 'LIST_MULTI_LOCATIONS_SUCCESS';
export const LIST_MULTI_LOCATIONS_FAILURE = 'LIST_MULTI_LOCATIONS_FAILURE';

export const LIST_LOCATION_PLACE_DETAILS_REQUEST = 'LIST_LOCATION_PLACE_DETAILS_REQUEST';
export const LIST_LOCATION_PLACE_DETAILS_SUCCESS = 'LIST_LOCATION_PLACE_DETAILS_SUCCESS';
export const LIST_LOCATION_PLACE_DETAILS_FAILURE = 'LIST_LOCATION_PLACE_DETAILS_FAILURE';

export const GET_IN_STORE_CAROUSELS_REQUEST = 'GET_IN_STORE_CAROUSELS_REQUEST';
export const GET_IN_STORE_CAROUSELS_SUCCESS = 'GET_IN_STORE_CAROUSELS_SUCCESS';
export const GET_IN_STORE_CAROUSELS_FAILURE = 'GET_IN_STORE_CAROUSELS_FAILURE';

export const GET_IN_STORE_UNIQUE_CAROUSEL_REQUEST = 'GET_IN_STORE_UNIQUE_CAROUSEL_REQUEST';
export const GET_IN_STORE_UNIQUE_CAROUSEL_SUCCESS = 'GET_IN_STORE_UNIQUE_CAROUSEL_SUCCESS';
export const GET_IN_STORE_UNIQUE_CAROUSEL_FAILURE = 'GET_IN_STORE_UNIQUE_CAROUSEL_FAILURE';

export const GET_IN_STORE_CATEGORIES_REQUEST = 'GET_IN_STORE_CATEGORIES_REQUEST';
export const GET_IN_STORE_CATEGORIES_SUCCESS = 'GET_IN_STORE_CATEGORIES_SUCCESS';
export const GET_IN_STORE_CATEGORIES_FAILURE = 'GET_IN_STORE_CATEGORIES_FAILURE';

export const STORES_FETCHED_AHEAD = 'locations/STORES_FETCHED_AHEAD';

export const INITIATE_USER_LOCATION_FLOW = 'INITIATE_USER_LOCATION_FLOW';
/** Its value pairs with the flow's start in the loading slice. */
export const UPDATE_USER_LOCATION = 'USER_LOCATION_FLOW_COMPLETED';
export const UPDATE_USER_LOCATION_PERMISSION_STATUS = 'UPDATE_USER_LOCATION_PERMISSION_STATUS';
export const UPDATE_USER_LOCATION_FALLBACK = 'UPDATE_USER_LOCATION_FALLBACK';
export const GRANT_USER_LOCATION_PERMISSION = 'GRANT_USER_LOCATION_PERMISSION';
export const DENY_GRANT_USER_LOCATION_PERMISSION = 'DENY_GRANT_USER_LOCATION_PERMISSION';
export const GET_USER_PROFILE_LOCATION_SUCCESS = 'GET_USER_PROFILE_LOCATION_SUCCESS';
export const GET_USER_PROFILE_LOCATION_FAILURE = 'GET_USER_PROFILE_LOCATION_FAILURE';

export const CLEAR_AUTOCOMPLETE_LOCATIONS = 'CLEAR_AUTOCOMPLETE_LOCATIONS';
export const GEOCODE_AUTOCOMPLETE_REQUEST = 'locations/GEOCODE_AUTOCOMPLETE_REQUEST';
export const GEOCODE_AUTOCOMPLETE_SUCCESS = 'locations/GEOCODE_AUTOCOMPLETE_SUCCESS';
export const GEOCODE_AUTOCOMPLETE_FAILURE = 'locations/GEOCODE_AUTOCOMPLETE_FAILURE';

export const GEOCODE_LOCATION_REQUEST = 'locations/GEOCODE_LOCATION_REQUEST';
export const GEOCODE_LOCATION_SUCCESS = 'locations/GEOCODE_LOCATION_SUCCESS';
export const GEOCODE_LOCATION_FAILURE = 'locations/GEOCODE_LOCATION_FAILURE';

export const SET_SELECTED_LOCATION = 'locations/SET_SELECTED_LOCATION';
export const CLEAR_SELECTED_LOCATION = 'locations/CLEAR_SELECTED_LOCATION';
export const SELECTED_LOCATION_LOADED = 'locations/SELECTED_LOCATION_LOADED';

declare module '#/core/state/actions' {
  interface ActionFields {
    [LIST_LOCATIONS_REQUEST]: FetchTarget & {
      reset?: boolean;
      filters: string[];
      categorySlug?: string;
      searchQuery?: string;
    };
    [LIST_LOCATIONS_SUCCESS]: Success<LocationsAnswer> & FetchTarget;
    [LIST_LOCATIONS_FAILURE]: Failure & FetchTarget;
    [LIST_MULTI_LOCATIONS_REQUEST]: {
      categoryList?: InStoreCarousel[];
      selectedLocation?: SelectedLocation | null;
    };
    [LIST_MULTI_LOCATIONS_SUCCESS]: NoFields;
    [LIST_MULTI_LOCATIONS_FAILURE]: { failure?: unknown; error?: unknown };
    [LIST_LOCATION_PLACE_DETAILS_REQUEST]: { storeId: string; locationId: string; params: string };
    [LIST_LOCATION_PLACE_DETAILS_SUCCESS]: { locationId: string; data?: PlaceDetailsResource };
    [LIST_LOCATION_PLACE_DETAILS_FAILURE]: Failure & { locationId: string };
    [GET_IN_STORE_CAROUSELS_REQUEST]: NoFields;
    [GET_IN_STORE_CAROUSELS_SUCCESS]: Success<CarouselsAnswer>;
    [GET_IN_STORE_CAROUSELS_FAILURE]: Failure;
    [GET_IN_STORE_UNIQUE_CAROUSEL_REQUEST]: { point?: Point };
    [GET_IN_STORE_UNIQUE_CAROUSEL_SUCCESS]: Success<StoresAnswer>;
    [GET_IN_STORE_UNIQUE_CAROUSEL_FAILURE]: Failure;
    [GET_IN_STORE_CATEGORIES_REQUEST]: NoFields;
    [GET_IN_STORE_CATEGORIES_SUCCESS]: Success<InStoreCategoriesAnswer>;
    [GET_IN_STORE_CATEGORIES_FAILURE]: Failure;
    [STORES_FETCHED_AHEAD]: { point: Point; at: number };
    [INITIATE_USER_LOCATION_FLOW]: { fromShop: boolean };
    [UPDATE_USER_LOCATION]: { location: MapRegion };
    [UPDATE_USER_LOCATION_PERMISSION_STATUS]: { permissionStatus: LocationPermissionStatus };
    [UPDATE_USER_LOCATION_FALLBACK]: { fallbackUsed: boolean };
    [GRANT_USER_LOCATION_PERMISSION]: { fromShop: boolean };
    [DENY_GRANT_USER_LOCATION_PERMISSION]: { fromShop: boolean };
    [GET_USER_PROFILE_LOCATION_SUCCESS]: Success<GeocodeAnswer>;
    [GET_USER_PROFILE_LOCATION_FAILURE]: Failure;
    [CLEAR_AUTOCOMPLETE_LOCATIONS]: NoFields;
    [GEOCODE_AUTOCOMPLETE_REQUEST]: { query: string };
    [GEOCODE_AUTOCOMPLETE_SUCCESS]: Success<PlaceSuggestion[]>;
    [GEOCODE_AUTOCOMPLETE_FAILURE]: Failure;
    [GEOCODE_LOCATION_REQUEST]: { location: PlaceSuggestion };
    [GEOCODE_LOCATION_SUCCESS]: Success<Partial<Point>>;
    [GEOCODE_LOCATION_FAILURE]: Failure;
    [SET_SELECTED_LOCATION]: { selectedLocation: SelectedLocation };
    [CLEAR_SELECTED_LOCATION]: NoFields;
    [SELECTED_LOCATION_LOADED]: { location: SelectedLocation };
  }
}

export const storesFetchedAhead = ({ latitude, longitude }: Point) =>
  action(STORES_FETCHED_AHEAD, { point: { latitude, longitude }, at: Date.now() });

export const listStoreLocationsWithFilters = (
  filters: string[],
  categorySlug?: string,
  reset?: boolean,
  collectionKey?: string,
  searchQuery?: string,
) =>
  action(LIST_LOCATIONS_REQUEST, {
    collection: true,
    filters,
    categorySlug,
    reset,
    collectionKey,
    searchQuery,
  });

export const listLocationPlaceDetails = (storeId: string, locationId: string, params: string) =>
  action(LIST_LOCATION_PLACE_DETAILS_REQUEST, { storeId, locationId, params });

export const geocodeAutocompleteRequest = (query: string) =>
  action(GEOCODE_AUTOCOMPLETE_REQUEST, { query });

export const clearAutoCompleteLocations = () => action(CLEAR_AUTOCOMPLETE_LOCATIONS);

export const geocodeLocation = (location: PlaceSuggestion) =>
  action(GEOCODE_LOCATION_REQUEST, { location });

export const setSelectedLocation = (location: Omit<SelectedLocation, 'timestamp'>) =>
  action(SET_SELECTED_LOCATION, {
    selectedLocation: { ...location, timestamp: new Date().toISOString() },
  });

export const selectedLocationLoaded = (location: SelectedLocation) =>
  action(SELECTED_LOCATION_LOADED, { location });

export const clearSelectedLocation = () => action(CLEAR_SELECTED_LOCATION);

/** `fromShop` is false where the card tab asks for the stores nearby. */
export const initialUserLocationFlow = (fromShop = true) =>
  action(INITIATE_USER_LOCATION_FLOW, { fromShop });

export const updateUserLocation = (location: MapRegion) =>
  action(UPDATE_USER_LOCATION, { location });

export const updateFallbackStatus = (fallbackUsed: boolean) =>
  action(UPDATE_USER_LOCATION_FALLBACK, { fallbackUsed });

export const updateUserLocationPermissionStatus = (permissionStatus: LocationPermissionStatus) =>
  action(UPDATE_USER_LOCATION_PERMISSION_STATUS, { permissionStatus });

export const grantLocationPermission = (fromShop: boolean) =>
  action(GRANT_USER_LOCATION_PERMISSION, { fromShop });

export const denyGrantLocationPermission = (fromShop: boolean) =>
  action(DENY_GRANT_USER_LOCATION_PERMISSION, { fromShop });
