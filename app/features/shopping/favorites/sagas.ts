import { ownEntry } from '#/core/helpers/ownEntry';
import { SHOP_DIRECTORY_AUTHORIZED_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { put, select, takeEvery, takeLatest } from '#/core/state/effects';
import { inTurn } from '#/core/state/inTurn';
import type { Saga } from '#/core/state/types';
import { getAuthToken } from '#/features/comingIn/auth/selectors';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import { LIST_LOCATIONS_SUCCESS } from '#/features/inStore/locations/actions';
import { getGhostCardStoresEnabled } from '#/features/shopping/singleUseCard/selectors';
import {
  FETCH_STORES_FAILURE,
  FETCH_STORES_SUCCESS,
  LIST_CATEGORY_STORES_SUCCESS,
} from '#/features/shopping/stores/actions';
import { LIST_FEATURED_CATEGORIES_SUCCESS } from '#/features/shopping/stores/categories/actions';
import { getStoreItems } from '#/features/shopping/stores/selectors';
import * as actions from './actions';
import { doTrackBrowserAdd, doTrackBrowserRemove } from './browserEventSagas';
import { SHOP_FAVORITE } from './constants';
import { getKeyOfFavorite } from './fromResponse';
import { getFavorites } from './selectors';
import { showFavoriteFailure } from './showFavoriteFailure';
import { doLoadFavoritesNotificationState, doMarkIntroTooltip } from './tooltipSagas';
import type { Press } from './types';

/** Gives the error, if they can't be loaded. */
function* fetchMissingStores(isGhostCardEnabled: boolean): Saga<unknown> {
  const stores = yield* select(getStoreItems);
  const favorites = yield* select(getFavorites);
  const missing = Object.values(favorites)
    .map(({ type, entity }) => String((type === SHOP_FAVORITE ? entity.id : entity.shopId) ?? ''))
    .filter(id => id && !ownEntry(stores, id));
  if (missing.length === 0) return undefined;
  const outcome = yield* request({
    type: SHOP_DIRECTORY_AUTHORIZED_REQUEST,
    apiFunction: apiEndpoints.doFetchStoresById,
    apiArgumentsArray: [[...new Set(missing)], isGhostCardEnabled],
    successType: FETCH_STORES_SUCCESS,
    successArgs: { favorites },
    failureType: FETCH_STORES_FAILURE,
  });
  return 'error' in outcome ? outcome.error : undefined;
}

function* doFetchFavorites(): Saga {
  // A guest has none, and the favourites screen also asks when a sign-out closes it.
  if (!(yield* select(getAuthToken))) {
    yield* put({ type: actions.FETCH_FAVORITES_FAILURE, error: new Error('Nobody is signed in') });
    return;
  }
  const isGhostCardEnabled = yield* select(getGhostCardStoresEnabled);
  const outcome = yield* request({
    type: SHOP_DIRECTORY_AUTHORIZED_REQUEST,
    apiFunction: apiEndpoints.doFetchFavoritesRequest,
    successType: actions.FETCH_FAVORITES_SUCCESS,
    failureType: actions.FETCH_FAVORITES_FAILURE,
    reads: 'favorites',
  });
  if ('error' in outcome) return;
  const error = yield* fetchMissingStores(isGhostCardEnabled);
  yield* put(
    error
      ? { type: actions.FETCH_FAVORITES_FAILURE, error }
      : { type: actions.FETCH_FAVORITES_DONE },
  );
}

/** Of the presses of one heart the back-end keeps the last. */
const heartOf = (press: Press) => `heart of ${getKeyOfFavorite(press)}` as const;

function* doAddFavorite({ payload, thanks }: Action<typeof actions.ADD_FAVORITE_REQUEST>): Saga {
  const outcome = yield* inTurn(
    heartOf(payload),
    request({
      type: SHOP_DIRECTORY_AUTHORIZED_REQUEST,
      apiFunction: apiEndpoints.doAddFavoriteRequest,
      apiArgumentsArray: [payload],
      successType: actions.ADD_FAVORITE_SUCCESS,
      successArgs: { payload },
      failureType: actions.ADD_FAVORITE_FAILURE,
      failureArgs: { addFavoriteRequestPayload: payload },
      changes: 'favorites',
    }),
  );
  if ('error' in outcome) yield* put(showFavoriteFailure(outcome.error));
  else if (thanks) yield* put(thanks);
}

function* doAddFavoriteFromUrl({
  payload,
  thanks,
}: Action<typeof actions.ADD_FAVORITE_FROM_URL_REQUEST>): Saga {
  const outcome = yield* request({
    type: SHOP_DIRECTORY_AUTHORIZED_REQUEST,
    apiFunction: apiEndpoints.doAddFavoriteRequest,
    apiArgumentsArray: [payload],
    successType: actions.ADD_FAVORITE_FROM_URL_SUCCESS,
    failureType: actions.ADD_FAVORITE_FROM_URL_FAILURE,
    changes: 'favorites',
  });
  if ('error' in outcome) yield* put(showFavoriteFailure(outcome.error));
  else if (thanks) yield* put(thanks);
}

function* doRemoveFavorite({
  favorite,
  inAppBrowser,
}: Action<typeof actions.REMOVE_FAVORITE_REQUEST>): Saga {
  yield* inTurn(
    heartOf(favorite),
    request({
      type: SHOP_DIRECTORY_AUTHORIZED_REQUEST,
      apiFunction: apiEndpoints.doRemoveFavoriteRequest,
      apiArgumentsArray: [favorite],
      successType: actions.REMOVE_FAVORITE_SUCCESS,
      successArgs: { favorite, inAppBrowser },
      failureType: actions.REMOVE_FAVORITE_FAILURE,
      failureArgs: { favorite },
      changes: 'favorites',
    }),
  );
}

export function* favoritesRootSaga(): Saga {
  yield* takeLatest(
    [
      actions.FETCH_FAVORITES_REQUEST,
      LIST_LOCATIONS_SUCCESS,
      LIST_FEATURED_CATEGORIES_SUCCESS,
      LIST_CATEGORY_STORES_SUCCESS,
    ],
    doFetchFavorites,
  );
  yield* takeLatest(actions.LOAD_FAVORITES_NOTIFICATION_STATE, doLoadFavoritesNotificationState);
  yield* takeEvery(actions.ADD_FAVORITE_REQUEST, untilSignOut(doAddFavorite));
  yield* takeEvery(actions.ADD_FAVORITE_FROM_URL_REQUEST, untilSignOut(doAddFavoriteFromUrl));
  yield* takeEvery(actions.ADD_FAVORITE_FROM_URL_SUCCESS, doTrackBrowserAdd);
  yield* takeEvery(actions.REMOVE_FAVORITE_REQUEST, untilSignOut(doRemoveFavorite));
  yield* takeEvery(actions.REMOVE_FAVORITE_REQUEST, doTrackBrowserRemove);
  yield* takeLatest(actions.UPDATE_SHOW_FAVORITES_INTRO_TOOLTIP, doMarkIntroTooltip);
}
