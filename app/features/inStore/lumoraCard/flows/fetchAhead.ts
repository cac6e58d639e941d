import {
  getInStoreCategoryCarouselsEnabled,
  getLumoraCardEnabled,
} from '#/core/featureFlags/selectors';
import { delay, put, select, selectState } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { getCountryCode } from '#/features/account/consumer/selectors';
import {
  GET_IN_STORE_CATEGORIES_REQUEST,
  storesFetchedAhead,
} from '#/features/inStore/locations/actions';
import { fetchStoresAround } from '#/features/inStore/locations/flows/carousels';
import { getCurrentLocation } from '#/features/inStore/locations/flows/userLocation';
import { getInStoreCarouselCategoryList } from '#/features/inStore/locations/getInStoreCarouselCategoryList';
import { hasCoordinates } from '#/features/inStore/locations/hasCoordinates';
import {
  getAreStoresKnown,
  getLocationForegroundPermissionAllowed,
  getSelectedLocation,
} from '#/features/inStore/locations/selectors';
import type { Point } from '#/features/inStore/locations/types';
import { getCashbackOffersByLocationRoutine } from '#/features/rewards/cashback/actions';
import { getHasJoinedCashback, getIsCashbackEnabled } from '#/features/rewards/cashback/selectors';
import { getIsLumoraCardTabLoaded } from '../selectors';

/** The shop's feed is drawn first. */
const FEED_TIME = 2000;

const getIsDue = (state: RootState) =>
  getLumoraCardEnabled(state) &&
  getLocationForegroundPermissionAllowed(state) &&
  !getIsLumoraCardTabLoaded(state) &&
  !getAreStoresKnown(state);

function* findPoint(): Saga<Point | undefined> {
  const place = yield* select(getSelectedLocation);
  if (hasCoordinates(place)) return place;
  try {
    return yield* getCurrentLocation();
  } catch {
    // The tab looks for another place.
    return undefined;
  }
}

/**
 * Has the card tab's stores and offers at hand when it is first opened, for who has already let the app know where
 * they are.
 */
export function* fetchAhead(): Saga {
  yield* delay(FEED_TIME);
  const state = yield* selectState();
  const point = getIsDue(state) && (yield* findPoint());
  if (!point) return;

  if (getInStoreCategoryCarouselsEnabled(state))
    yield* put({ type: GET_IN_STORE_CATEGORIES_REQUEST });
  if (getIsCashbackEnabled(state) && getHasJoinedCashback(state))
    yield* put(getCashbackOffersByLocationRoutine.request(point.latitude, point.longitude));
  const categoryList = getInStoreCarouselCategoryList(getCountryCode(state));
  const failure = yield* fetchStoresAround(point, categoryList);
  const isSamePlace = (yield* select(getSelectedLocation)) === getSelectedLocation(state);
  if (!failure && isSamePlace) yield* put(storesFetchedAhead(point));
}
