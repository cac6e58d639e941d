import { SHOP_DIRECTORY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { call, put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import * as types from '../actions';

export function* doListLocations({
  filters,
  searchQuery,
  categorySlug,
  collection,
  collectionKey,
}: Action<typeof types.LIST_LOCATIONS_REQUEST>): Saga {
  const target = collection ? { collection, collectionKey } : {};
  const common = {
    type: SHOP_DIRECTORY_REQUEST,
    successType: types.LIST_LOCATIONS_SUCCESS,
    successArgs: target,
    failureType: types.LIST_LOCATIONS_FAILURE,
    failureArgs: target,
  } as const;
  try {
    const query = filters.filter(Boolean).join('&');
    const subject = searchQuery || categorySlug;
    if (subject) {
      const { doSearchLocations, doListCategoryLocations } = apiEndpoints;
      const apiFunction = searchQuery ? doSearchLocations : doListCategoryLocations;
      yield* request({ ...common, apiFunction, apiArgumentsArray: [query, subject] });
    } else {
      const apiFunction = apiEndpoints.doListLocations;
      yield* request({ ...common, apiFunction, apiArgumentsArray: [query] });
    }
  } catch (error) {
    yield* put({ type: types.LIST_LOCATIONS_FAILURE, error, collectionKey });
  }
}

export function* doListLocationPlaceDetails({
  storeId,
  locationId,
  params,
}: Action<typeof types.LIST_LOCATION_PLACE_DETAILS_REQUEST>): Saga {
  try {
    const answer = yield* call(
      apiEndpoints.doListLocationPlaceDetails,
      storeId,
      locationId,
      params,
    );
    const data = answer?.data ?? {};
    yield* put({ type: types.LIST_LOCATION_PLACE_DETAILS_SUCCESS, locationId, data });
  } catch (error) {
    yield* put({ type: types.LIST_LOCATION_PLACE_DETAILS_FAILURE, locationId, error });
  }
}
