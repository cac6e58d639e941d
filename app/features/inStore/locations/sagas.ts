import { spawn, takeEvery, takeLatest, takeLeading } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import { PRELOAD_SUCCESS } from '#/features/comingIn/launch/actions';
import { deviceActions } from '#/features/service/device/actions';
import * as types from './actions';
import {
  doListMultipleCategoryLocations,
  getInStoreCategories,
  getInStoreUniqueCarousel,
} from './flows/carousels';
import {
  doClearSelectedLocation,
  doGeocodeAutocomplete,
  doGeocodeLocation,
  doPreloadSuccess,
} from './flows/selectedLocation';
import { doListLocationPlaceDetails, doListLocations } from './flows/storeLocations';
import { doInitialUserLocationFlow, setLocationPermission } from './flows/userLocation';

export function* locationsRoot(): Saga {
  yield* spawn(setLocationPermission);
  // A sign-out empties the slice, so each log-in reads the permission anew.
  yield* takeLeading(
    [deviceActions.APP_DID_ENTER_FOREGROUND, PRELOAD_SUCCESS],
    setLocationPermission,
  );
  yield* takeLatest(types.INITIATE_USER_LOCATION_FLOW, untilSignOut(doInitialUserLocationFlow));

  yield* takeLatest(PRELOAD_SUCCESS, untilSignOut(doPreloadSuccess));
  yield* takeLatest(types.GEOCODE_AUTOCOMPLETE_REQUEST, doGeocodeAutocomplete);
  yield* takeLatest(types.GEOCODE_LOCATION_REQUEST, untilSignOut(doGeocodeLocation));
  yield* takeLatest(types.CLEAR_SELECTED_LOCATION, doClearSelectedLocation);

  yield* takeEvery(types.LIST_LOCATIONS_REQUEST, doListLocations);
  yield* takeLatest(
    types.LIST_LOCATION_PLACE_DETAILS_REQUEST,
    untilSignOut(doListLocationPlaceDetails),
  );

  yield* takeLatest(
    types.LIST_MULTI_LOCATIONS_REQUEST,
    untilSignOut(doListMultipleCategoryLocations),
  );
  yield* takeLatest(types.GET_IN_STORE_CATEGORIES_REQUEST, getInStoreCategories);
  yield* takeLatest(types.GET_IN_STORE_UNIQUE_CAROUSEL_REQUEST, getInStoreUniqueCarousel);
}
