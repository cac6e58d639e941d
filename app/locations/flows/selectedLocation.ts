/*
 * Finds places for a typed query and keeps the chosen one, both in the store and in AsyncStorage.
 * A choice is geocoded, put into the store and then saved, but only with coordinates. The preload
 * later brings a saved place back if it is recent enough, and deletes it otherwise.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { getEmail } from '../../consumer/selectors';
import { dateFormatter } from '../../i18n/dateFormatter';
import { SHOP_DIRECTORY_REQUEST } from '../../requests/actionTypes';
import { apiEndpoints } from '../../requests/apiEndpoints';
import { request } from '../../requests/request';
import { saveRecentSelectedLocation } from '../../search/actions';
import type { Action } from '../../state/actions';
import { call, put, race, select, take } from '../../state/effects';
import type { RootState, Saga } from '../../state/types';
import * as types from '../actions';
import { hasCoordinates } from '../hasCoordinates';
import type { SelectedLocation } from '../types';

const DAYS_REMEMBERED = 30;

/**
 * The email in the key keeps the choices of different accounts on one device apart. It has to be
 * known before any of the flows below run.
 */
const getStorageKey = (state: RootState) => `SELECTED_LOCATION:${getEmail(state)}`;

/**
 * The limit itself is excluded: 29 days still count, 30 don't. A timestamp that yields no number
 * of days counts as expired.
 */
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
  // Clearing the selection while the request runs wins the race and cancels it. The outcome is
  // then undefined, and the return below keeps a late answer from overriding the consumer's own
  // position.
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
  // After a failed request found is undefined, and spreading it adds nothing, so the place is
  // selected with just the fields it came with. Where both have a field, the chosen location's
  // value wins over the geocoded one.
  const found = outcome.type === types.GEOCODE_LOCATION_SUCCESS ? outcome.data : undefined;
  const selection = types.setSelectedLocation({ ...found, ...location });
  yield* put(selection);

  // A name without coordinates would stand in for the position after every log-in.
  if (hasCoordinates(selection.selectedLocation)) {
    const key = yield* select(getStorageKey);
    yield* call(() => AsyncStorage.setItem(key, JSON.stringify(selection.selectedLocation)));
  } else yield* doClearSelectedLocation();
  // Runs on both branches, so a place without coordinates still joins the recent ones.
  yield* put(saveRecentSelectedLocation(location));
}

export function* doPreloadSuccess(): Saga {
  const key = yield* select(getStorageKey);
  const stored = yield* call(() => AsyncStorage.getItem(key));
  if (!stored) return;
  const location = JSON.parse(stored) as SelectedLocation | null;
  // The stored text may hold null or a place without coordinates; such an entry is deleted like an
  // expired one and isn't read again at the next preload.
  if (hasCoordinates(location) && shouldPreloadLocation(location.timestamp))
    yield* put(types.selectedLocationLoaded(location));
  else yield* call(() => AsyncStorage.removeItem(key));
}
