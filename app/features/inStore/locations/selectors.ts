import { createSelector } from 'reselect';

import type { RootState } from '#/core/state/types';
import { getStoreItems } from '#/features/shopping/stores/selectors';
import { distanceBetweenPoints, latitudeToKms } from './distance';
import { hasCoordinates } from './hasCoordinates';
import { doLocationStoresSorted } from './shapeLocations';
import type { LocationCollectionState, Point } from './types';

export const getLocations = (state: RootState) => state.locations;
export const getUserLocation = (state: RootState) => state.locations.userLocation;
export const getSelectedLocation = (state: RootState) => state.locations.selectedLocation;
export const getOwnPositionChoices = (state: RootState) => state.locations.ownPositionChoices;
export const getLocationFallbackUsed = (state: RootState) => state.locations.userLocationFallback;
export const getLocationPermissionAllowed = (state: RootState) => state.locations.permissionStatus;
export const getLocationForegroundPermissionAllowed = (state: RootState) =>
  state.locations.permissionStatus.foreground;
export const getLocationPlaceDetails = (state: RootState) => state.locations.placeDetails;
export const getIsFetching = (state: RootState) => state.locations.isFetching;
export const getHasDoneFirstGlobalFetch = (state: RootState) =>
  state.locations.hasDoneFirstGlobalFetch;
export const getHasDoneFirstCollectionFetch = (state: RootState) =>
  state.locations.hasDoneFirstCollectionFetch;
export const getLocationsAutocompleteResults = (state: RootState) =>
  state.locations.searchAutocompleteResults;
export const getIsSearchingLocationAutocomplete = (state: RootState) =>
  state.locations.isSearchingAutoComplete;
export const getInStoreCarousels = (state: RootState) => state.locations.inStoreCarousels;
export const getInStoreUniqueCarousel = (state: RootState) => state.locations.inStoreUniqueCarousel;
export const getInStoreCategories = (state: RootState) => state.locations.inStoreCategories;

/** The place that the consumer chose, else where they are. */
export const getSearchLocation = (state: RootState) =>
  getSelectedLocation(state) ?? getUserLocation(state);

/** The place that the consumer chose, unless it couldn't be looked up: then nothing is searched there. */
export const getChosenPlace = (state: RootState) => {
  const place = getSelectedLocation(state);
  return hasCoordinates(place) ? place : undefined;
};

export const getSearchPoint = (state: RootState): Point | undefined =>
  getChosenPlace(state) ?? getUserLocation(state);

/** Whether the stores of the consumer's place were fetched before the card tab asked for them. */
export const getAreStoresKnown = (state: RootState) => state.locations.fetchedAhead !== undefined;

const FRESH_TIME = 15 * 60_000;
const FRESH_KMS = 0.2;

/** Whether these need no other request. */
export const getAreStoresFresh = ({ locations: { fetchedAhead } }: RootState, point: Point) =>
  fetchedAhead !== undefined &&
  Date.now() - fetchedAhead.at < FRESH_TIME &&
  latitudeToKms(distanceBetweenPoints(fetchedAhead, point)) < FRESH_KMS;

export const getLocationCollection = (state: RootState, collectionKey: string) =>
  state.locations[collectionKey] as LocationCollectionState | undefined;

const storesAt = (ids: 'fetchedGlobalIds' | 'fetchedCollectionIds') =>
  createSelector(
    [
      (state: RootState) => state.locations.items,
      (state: RootState) => state.locations[ids],
      getStoreItems,
    ],
    doLocationStoresSorted,
  );

export const getGlobalLocationStores = storesAt('fetchedGlobalIds');
export const getCollectionLocationStores = storesAt('fetchedCollectionIds');
