/*
 * Starts the watchers for the location permission, place suggestions, in-store categories and the
 * user location flow. The two lookups go through request, which gets the action types for success
 * and failure, so the results return as actions rather than as values.
 */
import { untilSignOut } from '../auth/untilSignOut';
import { deviceActions } from '../device/actions';
import { SHOP_DIRECTORY_REQUEST } from '../requests/actionTypes';
import { apiEndpoints } from '../requests/apiEndpoints';
import { request } from '../requests/request';
import type { Action } from '../state/actions';
import { spawn, takeLatest, takeLeading } from '../state/effects';
import type { Saga } from '../state/types';
import {
  GEOCODE_AUTOCOMPLETE_FAILURE,
  GEOCODE_AUTOCOMPLETE_REQUEST,
  GEOCODE_AUTOCOMPLETE_SUCCESS,
  GET_IN_STORE_CATEGORIES_FAILURE,
  GET_IN_STORE_CATEGORIES_REQUEST,
  GET_IN_STORE_CATEGORIES_SUCCESS,
  INITIATE_USER_LOCATION_FLOW,
} from './actions';
import { doInitialUserLocationFlow, setLocationPermission } from './userLocationFlow';

function* doGeocodeAutocomplete({ query }: Action<typeof GEOCODE_AUTOCOMPLETE_REQUEST>): Saga {
  yield* request({
    type: SHOP_DIRECTORY_REQUEST,
    apiFunction: apiEndpoints.doGetGeocodeAutocompleteLocations,
    apiArgumentsArray: [query],
    successType: GEOCODE_AUTOCOMPLETE_SUCCESS,
    failureType: GEOCODE_AUTOCOMPLETE_FAILURE,
  });
}

function* getInStoreCategories(): Saga {
  yield* request({
    type: SHOP_DIRECTORY_REQUEST,
    apiFunction: apiEndpoints.doGetInStoreCategories,
    apiArgumentsArray: [],
    successType: GET_IN_STORE_CATEGORIES_SUCCESS,
    failureType: GET_IN_STORE_CATEGORIES_FAILURE,
  });
}

export function* locationsRoot(): Saga {
  // The first check runs detached: it doesn't hold up the watchers below, and an error in it
  // doesn't bring them down.
  yield* spawn(setLocationPermission);
  // Further returns to the foreground are ignored while a check is still running, so checks
  // started here don't overlap.
  yield* takeLeading(deviceActions.APP_DID_ENTER_FOREGROUND, setLocationPermission);
  // Each new query cancels the task of the one before, so a slow answer for 'ber' can't replace
  // the suggestions for 'berlin'.
  yield* takeLatest(GEOCODE_AUTOCOMPLETE_REQUEST, doGeocodeAutocomplete);
  yield* takeLatest(GET_IN_STORE_CATEGORIES_REQUEST, getInStoreCategories);
  // A repeated request restarts the flow, and untilSignOut ties it to the current session.
  yield* takeLatest(INITIATE_USER_LOCATION_FLOW, untilSignOut(doInitialUserLocationFlow));
}
