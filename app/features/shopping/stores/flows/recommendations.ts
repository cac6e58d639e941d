import { IN_STORE_RADIUS_KM } from '#/core/config/shopDirectory';
import { getSponsoredCategoryStoresFlag } from '#/core/featureFlags/fieldSelectors';
import {
  getInStoreRecommendationCarouselEnabled,
  getShopRecommendedStoresEnabled,
} from '#/core/featureFlags/selectors';
import { SHOP_DIRECTORY_AUTHORIZED_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getGhostCardStoresEnabled } from '#/features/shopping/singleUseCard/selectors';
import * as types from '../actions';

/** Lets whoever waits for recommendations go on while they are switched off. */
const EMPTY_ANSWER = {
  data: { data: [] },
  meta: "This is an empty mocked response because we don't need real recommendation data.",
};

export function* doListRecommendedStores(): Saga {
  if (!(yield* select(getShopRecommendedStoresEnabled))) {
    yield* put({ type: types.LIST_RECOMMENDED_STORES_SUCCESS, ...EMPTY_ANSWER });
    return;
  }
  yield* request({
    type: SHOP_DIRECTORY_AUTHORIZED_REQUEST,
    apiFunction: apiEndpoints.doFetchRecommendedStores,
    apiArgumentsArray: [yield* select(getGhostCardStoresEnabled)],
    successType: types.LIST_RECOMMENDED_STORES_SUCCESS,
    failureType: types.LIST_RECOMMENDED_STORES_FAILURE,
  });
}

export function* doListRecommendedInStoreStores({
  latitude,
  longitude,
}: Action<typeof types.LIST_RECOMMENDED_IN_STORE_STORES_REQUEST>): Saga {
  if (!(yield* select(getInStoreRecommendationCarouselEnabled))) {
    yield* put({ type: types.LIST_RECOMMENDED_IN_STORE_STORES_SUCCESS, ...EMPTY_ANSWER });
    return;
  }
  yield* request({
    type: SHOP_DIRECTORY_AUTHORIZED_REQUEST,
    apiFunction: apiEndpoints.doFetchRecommendedInStoreStores,
    apiArgumentsArray: [latitude, longitude, IN_STORE_RADIUS_KM],
    successType: types.LIST_RECOMMENDED_IN_STORE_STORES_SUCCESS,
    failureType: types.LIST_RECOMMENDED_IN_STORE_STORES_FAILURE,
  });
}

export function* doListSponsoredCategoriesStores(): Saga {
  for (const { id } of (yield* select(getSponsoredCategoryStoresFlag)) ?? []) {
    yield* put(types.listSponsoredCategoryStores(id));
  }
}
