import AsyncStorage from '@react-native-async-storage/async-storage';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { SHOP_DIRECTORY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { call, put, race, select, take } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { getEmail } from '#/features/account/consumer/selectors';
import { saveRecentSelectedLocation } from '#/features/shopping/search/actions';
import * as types from '../actions';
import { hasCoordinates } from '../hasCoordinates';
import type { SelectedLocation } from '../types';

const DAYS_REMEMBERED = 30;

const getStorageKey = (state: RootState) => `SELECTED_LOCATION:${getEmail(state)}`;

const shouldPreloadLocation = (timestamp?: string) => {
  const days = dateFormatter.getDaysElapsed(timestamp ?? null);
  return days !== null && days < DAYS_REMEMBERED;
};

export function* doGeocodeAutocomplete({
  query,
}: Action<typeof types.GEOCODE_AUTOCOMPLETE_REQUEST>): Saga {
  yield* request({
    type: SHOP_DIRECTORY_REQUEST,
    apiFunction: apiEndpoints.doGetGeocodeAutocompleteLocations,
    apiArgumentsArray: [query],
    successType: types.GEOCODE_AUTOCOMPLETE_SUCCESS,
    failureType: types.GEOCODE_AUTOCOMPLETE_FAILURE,
  });
}

export function* doClearSelectedLocation(): Saga {
  const key = yield* select(getStorageKey);
  yield* call(() => AsyncStorage.removeItem(key));
}

export function* doGeocodeLocation({
  location,
}: Action<typeof types.GEOCODE_LOCATION_REQUEST>): Saga {
  const { outcome } = yield* race({
    outcome: request({
      type: SHOP_DIRECTORY_REQUEST,
      apiFunction: apiEndpoints.doGetGeocodeLocation,
      apiArgumentsArray: [location.place_id],
      successType: types.GEOCODE_LOCATION_SUCCESS,
      failureType: types.GEOCODE_LOCATION_FAILURE,
    }),
    choseOwnPosition: take(types.CLEAR_SELECTED_LOCATION),
  });
  if (!outcome) return;
  const found = outcome.type === types.GEOCODE_LOCATION_SUCCESS ? outcome.data : undefined;
  const selection = types.setSelectedLocation({ ...found, ...location });
  yield* put(selection);

  // A name without coordinates would stand in for the position after every log-in.
  if (hasCoordinates(selection.selectedLocation)) {
    const key = yield* select(getStorageKey);
    yield* call(() => AsyncStorage.setItem(key, JSON.stringify(selection.selectedLocation)));
  } else yield* doClearSelectedLocation();
  yield* put(saveRecentSelectedLocation(location));
}

export function* doPreloadSuccess(): Saga {
  const key = yield* select(getStorageKey);
  const stored = yield* call(() => AsyncStorage.getItem(key));
  if (!stored) return;
  const location = JSON.parse(stored) as SelectedLocation | null;
  if (hasCoordinates(location) && shouldPreloadLocation(location.timestamp))
    yield* put(types.selectedLocationLoaded(location));
  else yield* call(() => AsyncStorage.removeItem(key));
}
