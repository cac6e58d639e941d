import { IN_STORE_RADIUS_KM, IN_STORE_UNIQUE_CATEGORY_SLUG } from '#/core/config/shopDirectory';
import {
  getInStoreRecommendationCarouselEnabled,
  getInStoreServicesEnabled,
  getIsInStoreChangeCarouselsEnabled,
} from '#/core/featureFlags/selectors';
import { SHOP_DIRECTORY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { getCurrentLocale } from '#/core/requests/context';
import { request } from '#/core/requests/request';
import { buildStoresUrl } from '#/core/requests/storeUrls';
import type { Action, AppAction } from '#/core/state/actions';
import { all, ask, put, select, selectState, takeAnybodys } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getGhostCardStoresEnabled } from '#/features/shopping/singleUseCard/selectors';
import {
  LIST_RECOMMENDED_IN_STORE_STORES_FAILURE,
  LIST_RECOMMENDED_IN_STORE_STORES_REQUEST,
  LIST_RECOMMENDED_IN_STORE_STORES_SUCCESS,
} from '#/features/shopping/stores/actions';
import * as types from '../actions';
import { getNearbyFilter } from '../getLocationFilter';
import { hasCoordinates } from '../hasCoordinates';
import { getAreStoresFresh, getSearchPoint } from '../selectors';
import type { InStoreCarousel, Point } from '../types';

/** Ends with its success or its failure. */
type Task = Saga<AppAction>;

export function* getInStoreCategories(): Saga {
  yield* request({
    type: SHOP_DIRECTORY_REQUEST,
    apiFunction: apiEndpoints.doGetInStoreCategories,
    successType: types.GET_IN_STORE_CATEGORIES_SUCCESS,
    failureType: types.GET_IN_STORE_CATEGORIES_FAILURE,
  });
}

export function* getInStoreUniqueCarousel({
  point,
}: Action<typeof types.GET_IN_STORE_UNIQUE_CAROUSEL_REQUEST>): Saga {
  const place = point ?? (yield* select(getSearchPoint));
  const query = place ? getNearbyFilter(place).join('&') : '';
  yield* request({
    type: SHOP_DIRECTORY_REQUEST,
    apiFunction: apiEndpoints.doFetchCategoryStores,
    apiArgumentsArray: [
      buildStoresUrl(`categories/${IN_STORE_UNIQUE_CATEGORY_SLUG}/stores?${query}`),
      ['has_in_store'],
      'relevance',
      yield* select(getGhostCardStoresEnabled),
    ],
    successType: types.GET_IN_STORE_UNIQUE_CAROUSEL_SUCCESS,
    failureType: types.GET_IN_STORE_UNIQUE_CAROUSEL_FAILURE,
  });
}

const fetchCarousels = (point: Point): Task =>
  request({
    type: SHOP_DIRECTORY_REQUEST,
    apiFunction: apiEndpoints.doGetInStoreCarousels,
    apiArgumentsArray: [[...getNearbyFilter(point), 'include[]=near_locations'].join('&')],
    successType: types.GET_IN_STORE_CAROUSELS_SUCCESS,
    failureType: types.GET_IN_STORE_CAROUSELS_FAILURE,
  });

const doListMultipleCategoryLocation = (
  point: Point,
  { categorySlug, collectionKey, includeOffer }: InStoreCarousel,
): Task => {
  const filters = [
    `locale=${getCurrentLocale()}`,
    ...getNearbyFilter(point),
    `has_in_store_offer=${includeOffer}`,
  ];
  return ask(types.listStoreLocationsWithFilters(filters, categorySlug, false, collectionKey), [
    types.LIST_LOCATIONS_SUCCESS,
    types.LIST_LOCATIONS_FAILURE,
  ]);
};

const fetchLegacyInStoreCarousels = (point: Point, definitions: InStoreCarousel[] = []) =>
  definitions.map(definition => doListMultipleCategoryLocation(point, definition));

const fetchRecommended = ({ latitude, longitude }: Point): Task =>
  ask(
    {
      type: LIST_RECOMMENDED_IN_STORE_STORES_REQUEST,
      latitude,
      longitude,
      radius: IN_STORE_RADIUS_KM,
    },
    [LIST_RECOMMENDED_IN_STORE_STORES_SUCCESS, LIST_RECOMMENDED_IN_STORE_STORES_FAILURE],
  );

const fetchServices = (point: Point): Task =>
  ask({ type: types.GET_IN_STORE_UNIQUE_CAROUSEL_REQUEST, point }, [
    types.GET_IN_STORE_UNIQUE_CAROUSEL_SUCCESS,
    types.GET_IN_STORE_UNIQUE_CAROUSEL_FAILURE,
  ]);

/** All that the card tab lists around a point. Gives the failure of one, if any failed. */
export function* fetchStoresAround(
  point: Point,
  categoryList?: InStoreCarousel[],
): Saga<AppAction | undefined> {
  const state = yield* selectState();
  const outcomes = yield* all([
    ...(getIsInStoreChangeCarouselsEnabled(state)
      ? [fetchCarousels(point)]
      : fetchLegacyInStoreCarousels(point, categoryList)),
    ...(getInStoreRecommendationCarouselEnabled(state) ? [fetchRecommended(point)] : []),
    ...(getInStoreServicesEnabled(state) ? [fetchServices(point)] : []),
  ]);
  return outcomes.find(({ type }) => type.endsWith('_FAILURE'));
}

function* findConsumer(): Saga<Point> {
  yield* put(types.initialUserLocationFlow(false));
  return (yield* takeAnybodys(types.UPDATE_USER_LOCATION)).location;
}

export function* doListMultipleCategoryLocations({
  categoryList,
  selectedLocation,
}: Action<typeof types.LIST_MULTI_LOCATIONS_REQUEST>): Saga {
  try {
    const point = hasCoordinates(selectedLocation) ? selectedLocation : yield* findConsumer();
    if (!(yield* select(getAreStoresFresh, point))) {
      const failure = yield* fetchStoresAround(point, categoryList);
      if (failure) yield* put({ type: types.LIST_MULTI_LOCATIONS_FAILURE, failure });
    }
    yield* put({ type: types.LIST_MULTI_LOCATIONS_SUCCESS });
  } catch (error) {
    yield* put({ type: types.LIST_MULTI_LOCATIONS_FAILURE, error });
  }
}
