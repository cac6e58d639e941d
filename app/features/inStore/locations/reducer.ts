import { getError } from '#/core/errors/errorMessages';
import { listOf } from '#/core/helpers/listOf';
import { addProtocolIfNotPresent } from '#/core/helpers/url';
import { t } from '#/core/i18n/I18n';
import type { AppAction } from '#/core/state/actions';
import { reducerOf } from '#/core/state/reducerOf';
import { stateFromResponse } from '#/core/state/stateFromResponse';
import * as types from './actions';
import {
  getInStoreCarouselsFromResponse,
  getInStoreUniqueCarouselFromResponse,
  shapedPlaceDetails,
} from './shapeLocations';
import type {
  FetchTarget,
  LocationCollectionState,
  LocationsState,
  PlaceDetailsRecord,
} from './types';

const initialState: LocationsState = {
  fetchedGlobalIds: [],
  fetchedCollectionIds: [],
  items: {},
  isFetching: true,
  hasDoneFirstGlobalFetch: false,
  hasDoneFirstCollectionFetch: false,
  ownPositionChoices: 0,
  userLocationFallback: false,
  permissionStatus: { foreground: false, background: false },
  placeDetails: {},
  isSearchingAutoComplete: false,
  inStoreCarousels: [],
  inStoreCategories: { categories: [] },
};

const errorMap = () => ({
  [types.LIST_LOCATIONS_FAILURE]: { defaultError: t('locations.reducer.defaultError') },
});

const fetchedIds = ({ collection }: FetchTarget, ids: string[]) =>
  collection ? { fetchedCollectionIds: ids } : { fetchedGlobalIds: ids };

const ended = ({ collection }: FetchTarget) => ({
  isFetching: false,
  ...(collection ? { hasDoneFirstCollectionFetch: true } : { hasDoneFirstGlobalFetch: true }),
});

/** A named collection is replaced whole; at the top level the fields are merged. */
const writeTo = ({ collectionKey }: FetchTarget, fields: LocationCollectionState) =>
  collectionKey ? { [collectionKey]: fields } : fields;

const withDetails = (state: LocationsState, locationId: string, details: PlaceDetailsRecord) => ({
  placeDetails: { ...state.placeDetails, [locationId]: details },
});

const reduce = (state: LocationsState, action: AppAction): Partial<LocationsState> | undefined => {
  switch (action.type) {
    case types.LIST_LOCATIONS_REQUEST:
      return writeTo(action, {
        isFetching: true,
        errorMessage: undefined,
        errorKey: undefined,
        ...(action.reset ? fetchedIds(action, []) : {}),
      });
    case types.LIST_LOCATIONS_SUCCESS: {
      const listed = listOf(action.data?.data);
      return writeTo(action, {
        ...ended(action),
        ...fetchedIds(
          action,
          listed.map(({ id }) => id),
        ),
        ...stateFromResponse(listed, state.items),
      });
    }
    case types.LIST_LOCATIONS_FAILURE:
      return writeTo(action, { ...ended(action), ...getError(errorMap(), action) });

    case types.UPDATE_USER_LOCATION:
      return { userLocation: action.location };
    case types.UPDATE_USER_LOCATION_FALLBACK:
      return { userLocationFallback: action.fallbackUsed };
    case types.UPDATE_USER_LOCATION_PERMISSION_STATUS:
      return { permissionStatus: action.permissionStatus };

    case types.LIST_LOCATION_PLACE_DETAILS_REQUEST:
      return withDetails(state, action.locationId, {});
    case types.LIST_LOCATION_PLACE_DETAILS_SUCCESS:
      return withDetails(state, action.locationId, shapedPlaceDetails(action.data));
    case types.LIST_LOCATION_PLACE_DETAILS_FAILURE:
      return withDetails(state, action.locationId, { error: action.error });

    case types.GEOCODE_AUTOCOMPLETE_REQUEST:
      return { isSearchingAutoComplete: true };
    case types.GEOCODE_AUTOCOMPLETE_SUCCESS:
      return { isSearchingAutoComplete: false, searchAutocompleteResults: action.data };
    case types.GEOCODE_AUTOCOMPLETE_FAILURE:
      return { isSearchingAutoComplete: false };
    case types.CLEAR_AUTOCOMPLETE_LOCATIONS:
      return { searchAutocompleteResults: undefined };

    case types.STORES_FETCHED_AHEAD:
      return { fetchedAhead: { ...action.point, at: action.at } };
    case types.GEOCODE_LOCATION_REQUEST:
      return { fetchedAhead: undefined };
    case types.SET_SELECTED_LOCATION:
      return { selectedLocation: { ...action.selectedLocation }, fetchedAhead: undefined };
    case types.SELECTED_LOCATION_LOADED:
      return { selectedLocation: action.location };
    case types.CLEAR_SELECTED_LOCATION:
      return {
        selectedLocation: null,
        ownPositionChoices: state.ownPositionChoices + 1,
        fetchedAhead: undefined,
      };

    case types.GET_IN_STORE_CAROUSELS_SUCCESS:
      return { inStoreCarousels: getInStoreCarouselsFromResponse(action.data) };
    case types.GET_IN_STORE_UNIQUE_CAROUSEL_SUCCESS:
      return { inStoreUniqueCarousel: getInStoreUniqueCarouselFromResponse(action.data) };
    case types.GET_IN_STORE_CATEGORIES_SUCCESS:
      return {
        inStoreCategories: {
          title: action.data?.meta?.carousel_title,
          categories: listOf(action.data?.data).map(({ attributes, ...category }) => ({
            ...category,
            attributes: {
              ...attributes,
              main_image_url: addProtocolIfNotPresent(attributes.main_image_url ?? ''),
            },
          })),
        },
      };
    default:
      return undefined;
  }
};

export const locationsReducer = reducerOf(initialState, reduce);
