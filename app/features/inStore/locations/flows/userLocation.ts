import AsyncStorage from '@react-native-async-storage/async-storage';
import { Platform } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import {
  HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT,
  HAS_SHOWN_STORES_NEAR_HOME_ADDRESS_NOTIFICATION,
} from '#/core/constants/storageKeys';
import { getRadarBeaconsEnabled } from '#/core/featureFlags/fieldSelectors';
import { getLocationPermissionsPromptEnabled } from '#/core/featureFlags/selectors';
import { writeMark } from '#/core/helpers/marks';
import { isIOS, isWeb } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { SHOP_DIRECTORY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { setLocation } from '#/core/requests/context';
import { request } from '#/core/requests/request';
import { timeout } from '#/core/requests/timeout';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { Action } from '#/core/state/actions';
import { call, put, select, spawn, take } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import type { Saga } from '#/core/state/types';
import { getAddress, getCountryCode } from '#/features/account/consumer/selectors';
import { getIsLocationEnabled } from '#/platform/device/deviceInfo';
import { locationTracking } from '#/platform/device/locationTracking';
import { captureException } from '#/platform/measuring/crashReporting';
import * as types from '../actions';
import {
  getPermission,
  getPermissionStatus,
  requestBackgroundPermission,
  requestForegroundPermission,
} from '../locationPermission';
import { getFallbackLocation, regionAround } from '../mapRegions';
import type { MapRegion } from '../types';

/** Milliseconds. Phones give up by themselves after 20 or 30 seconds, but some Androids never do. */
const LOCATING_TIMEOUT = 30_000;

/** From 13.4 on, iOS asks for the background only after the foreground was granted. */
const asksInTwoSteps = () =>
  isIOS && (isWeb || Number.parseFloat(String(Platform.Version)) >= 13.4);

const track = (event: string, fromShop: boolean) =>
  amplitudeClient.logEventWithProps(event, { isInStoreSetup: !fromShop });

function* primePermission(fromShop: boolean): Saga {
  if (!(yield* select(getLocationPermissionsPromptEnabled))) return;
  if ((yield* call(() => AsyncStorage.getItem(HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT))) === 'true')
    return;
  track('Viewed Permission priming', fromShop);
  NavigationService.navigate('lumoraCardLocationScreen', { fromShop });
  yield* take([types.GRANT_USER_LOCATION_PERMISSION, types.DENY_GRANT_USER_LOCATION_PERMISSION]);
}

function* requestBackground(fromShop: boolean): Saga {
  if (yield* call(requestBackgroundPermission))
    track('Clicked system background location permissions', fromShop);
}

function* requestPermission(fromShop: boolean): Saga {
  const statusBefore = yield* call(getPermissionStatus);
  const isGranted = yield* call(isIOS ? requestForegroundPermission : requestBackgroundPermission);
  if (!isGranted || statusBefore !== 'notDetermined') return;
  track('Clicked system foreground location permissions', fromShop);
  if (asksInTwoSteps()) yield* spawn(requestBackground, fromShop);
}

/** Fails where the phone doesn't tell. It never asks for the permission. */
export function* getCurrentLocation(): Saga<MapRegion> {
  if (!getIsLocationEnabled()) throw new Error('Location access is off');
  const beacons = yield* select(getRadarBeaconsEnabled);
  const { latitude, longitude } = yield* call(() =>
    timeout(locationTracking.trackOnce({ beacons }), LOCATING_TIMEOUT),
  );
  setLocation({ latitude, longitude });
  yield* put(types.updateFallbackStatus(false));
  return regionAround({ latitude, longitude });
}

function* tellOfFallbackOnce(): Saga {
  if (yield* call(() => AsyncStorage.getItem(HAS_SHOWN_STORES_NEAR_HOME_ADDRESS_NOTIFICATION)))
    return;
  yield* put(showToast({ content: t('locations.saga.fallbackMessage'), isNews: true }));
  yield* call(writeMark, HAS_SHOWN_STORES_NEAR_HOME_ADDRESS_NOTIFICATION);
}

/** Around the home postcode, else the whole country. */
function* getUserFallbackLocation(): Saga<MapRegion> {
  const countryCode = yield* select(getCountryCode);
  const outcome = yield* request({
    type: SHOP_DIRECTORY_REQUEST,
    apiFunction: apiEndpoints.doGetGeocode,
    apiArgumentsArray: [(yield* select(getAddress)) ?? {}, countryCode],
    successType: types.GET_USER_PROFILE_LOCATION_SUCCESS,
    failureType: types.GET_USER_PROFILE_LOCATION_FAILURE,
  });
  yield* tellOfFallbackOnce();
  yield* put(types.updateFallbackStatus(true));
  const answer =
    outcome.type === types.GET_USER_PROFILE_LOCATION_SUCCESS ? outcome.data : undefined;
  const home = answer?.status === 'OK' && answer.results?.[0]?.geometry?.location;
  return home
    ? regionAround({ latitude: home.lat, longitude: home.lng })
    : getFallbackLocation(countryCode);
}

function* getLocationWithFallback(fromShop: boolean): Saga<MapRegion> {
  yield* requestPermission(fromShop);
  try {
    return yield* getCurrentLocation();
  } catch {
    return yield* getUserFallbackLocation();
  }
}

export function* setLocationPermission(): Saga {
  yield* put(types.updateUserLocationPermissionStatus(yield* call(getPermission)));
}

function* findUser(fromShop: boolean): Saga<MapRegion> {
  try {
    yield* primePermission(fromShop);
    return yield* getLocationWithFallback(fromShop);
  } catch (error) {
    captureException(error);
    yield* put(types.updateFallbackStatus(true));
    return getFallbackLocation(yield* select(getCountryCode));
  }
}

/** Always ends with a place: screens show as loading until it does. */
export function* doInitialUserLocationFlow({
  fromShop,
}: Action<typeof types.INITIATE_USER_LOCATION_FLOW>): Saga {
  const location = yield* findUser(fromShop);
  yield* guard(setLocationPermission)();
  yield* put(types.updateUserLocation(location));
}
