import {
  getNavigationV3Enabled,
  getShopRecommendedCategoriesEnabled,
  getShopRecommendedStoresEnabled,
} from '#/core/featureFlags/selectors';
import { resolveIds, uniqueById } from '#/core/helpers/byId';
import { SHOP_DIRECTORY_AUTHORIZED_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { FeaturedCategoriesVersion } from '#/core/requests/storeUrls';
import type { Action } from '#/core/state/actions';
import {
  all,
  put,
  select,
  selectState,
  takeAnybodys,
  takeLatest,
  until,
} from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getGhostCardStoresEnabled } from '#/features/shopping/singleUseCard/selectors';
import { LIST_RECOMMENDED_STORES_SUCCESS } from '../actions';
import * as types from './actions';
import { getCategoryOfRecommendedStores } from './recommendedCategory';
import { getCategoryItems } from './selectors';
import type { FoundCategory } from './types';

function* doListCategories(): Saga {
  const isNavigationV3 = yield* select(getNavigationV3Enabled);
  yield* request({
    type: SHOP_DIRECTORY_AUTHORIZED_REQUEST,
    apiFunction: apiEndpoints.doFetchCategories,
    apiArgumentsArray: [isNavigationV3 ? 'navigation_items' : 'categories'],
    successType: types.LIST_CATEGORIES_SUCCESS,
    successArgs: { isNavigationV3 },
    failureType: types.LIST_CATEGORIES_FAILURE,
  });
}

function* doListFeaturedCategories(): Saga {
  const state = yield* selectState();
  const { Recommended, Featured } = FeaturedCategoriesVersion;
  yield* request({
    type: SHOP_DIRECTORY_AUTHORIZED_REQUEST,
    apiFunction: apiEndpoints.doFetchFeaturedCategories,
    apiArgumentsArray: [
      getShopRecommendedCategoriesEnabled(state) ? Recommended : Featured,
      getGhostCardStoresEnabled(state),
    ],
    successType: types.LIST_FEATURED_CATEGORIES_SUCCESS,
    failureType: types.LIST_FEATURED_CATEGORIES_FAILURE,
  });
}

function* doListCategoryChips(): Saga {
  yield* request({
    type: SHOP_DIRECTORY_AUTHORIZED_REQUEST,
    apiFunction: apiEndpoints.doFetchShopChips,
    successType: types.LIST_CATEGORY_CHIPS_SUCCESS,
    failureType: types.LIST_CATEGORY_CHIPS_FAILURE,
  });
}

function* doCategoriesSearch({ query }: Action<typeof types.SEARCH_CATEGORIES_REQUEST>): Saga {
  try {
    const items = yield* select(getCategoryItems);
    const wanted = query.toLowerCase();
    const found = Object.values(items)
      .filter(({ name }) => name.toLowerCase().includes(wanted))
      .flatMap((parent): FoundCategory[] => {
        const children = resolveIds(
          items,
          parent.children?.map(({ id }) => id),
        );
        return [parent, ...children.map(child => ({ ...child, parent }))];
      });
    yield* put({ type: types.SEARCH_CATEGORIES_SUCCESS, searchResults: uniqueById(found) });
  } catch (error) {
    yield* put({ type: types.SEARCH_CATEGORIES_FAILURE, error });
  }
}

/** Waits anew with every load: half of a load that failed must not pair with half of the next. */
function* doRecommendedCategory(): Saga {
  yield* all([
    takeAnybodys(types.LIST_CATEGORIES_SUCCESS),
    takeAnybodys(LIST_RECOMMENDED_STORES_SUCCESS),
  ]);
  // The featured categories replace the list that it leads.
  yield* until(({ categories }) => !categories.isFetchingFeatured);
  const state = yield* selectState();
  if (!getShopRecommendedStoresEnabled(state)) return;
  const category = getCategoryOfRecommendedStores(state);
  if (category.topStores.length > 0) yield* put(types.getRecommendedCategory(category));
}

export function* categoriesRoot(): Saga {
  yield* takeLatest(types.LIST_CATEGORIES_REQUEST, doListCategories);
  yield* takeLatest(types.LIST_FEATURED_CATEGORIES_REQUEST, doListFeaturedCategories);
  yield* takeLatest(types.LIST_CATEGORY_CHIPS_REQUEST, doListCategoryChips);
  yield* takeLatest(types.SEARCH_CATEGORIES_REQUEST, doCategoriesSearch);
  yield* takeLatest(types.LIST_CATEGORIES_REQUEST, doRecommendedCategory);
}
