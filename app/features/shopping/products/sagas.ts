import AsyncStorage from '@react-native-async-storage/async-storage';

import { HAS_SHOWN_PRODUCTS_EDUCATION_SHEET } from '#/core/constants/storageKeys';
import {
  isProductsOnBrowseFiltersEnabled,
  isProductsUseProductSearchEnabled,
} from '#/core/featureFlags/productFeatureGates';
import { readStoredJson } from '#/core/helpers/readStoredJson';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { buildStoresUrl } from '#/core/requests/storeUrls';
import { path } from '#/core/requests/urlParts';
import type { Action } from '#/core/state/actions';
import { call, put, select, takeEvery, takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import { getHttpCorrelationId } from '#/features/shopping/search/selectors';
import { getDirectoryRequestType } from '#/features/shopping/stores/getDirectoryRequestType';
import * as actions from './actions';
import { doCheckProductCollectionUpdatedTagStatus } from './collections/updatedTag';
import { doProductSearchPaginateRequest, doProductSearchRequest } from './productSearch';
import { getActiveProductCategoryFilters, getProductsState } from './selectors';

function* doCheckProductsEducationModalStatus(): Saga {
  if (!isProductsUseProductSearchEnabled()) return;
  if (yield* call(readStoredJson, HAS_SHOWN_PRODUCTS_EDUCATION_SHEET)) return;
  yield* put(actions.updateShowProductsEducationModal(true));
  yield* call(() => AsyncStorage.setItem(HAS_SHOWN_PRODUCTS_EDUCATION_SHEET, 'true'));
}

const firstPageOf = (slug: string) =>
  buildStoresUrl(
    path`categories/${slug}/products` +
      (isProductsUseProductSearchEnabled() ? '/?use_search=true' : ''),
  );

function* doListCategoryProducts({
  category,
  pagination,
}: Action<typeof actions.LIST_CATEGORY_PRODUCTS_REQUEST>): Saga {
  const { links } = yield* select(getProductsState);
  const filters = yield* select(getActiveProductCategoryFilters);
  yield* request({
    type: yield* select(getDirectoryRequestType),
    apiFunction: apiEndpoints.doFetchCategoryProducts,
    apiArgumentsArray: [
      (pagination && links[category.id]?.next) || firstPageOf(category.slug),
      isProductsOnBrowseFiltersEnabled(),
      yield* select(getHttpCorrelationId),
      filters,
    ],
    successType: actions.LIST_CATEGORY_PRODUCTS_SUCCESS,
    successArgs: { category, pagination, filters },
    failureType: actions.LIST_CATEGORY_PRODUCTS_FAILURE,
  });
}

function* doListCollectionProducts({
  collectionId,
  slug,
  pagination,
}: Action<typeof actions.LIST_COLLECTION_PRODUCTS_REQUEST>): Saga {
  let url: string;
  try {
    url = buildStoresUrl(path`collections/${slug}/products?per_page=100`, false, 'v2');
  } catch (error) {
    // A link may bring a slug that no address can hold.
    yield* put({ type: actions.LIST_CATEGORY_PRODUCTS_FAILURE, error });
    return;
  }
  yield* request({
    type: yield* select(getDirectoryRequestType),
    apiFunction: apiEndpoints.doFetchCategoryProducts,
    apiArgumentsArray: [url, false],
    successType: actions.LIST_COLLECTION_PRODUCTS_SUCCESS,
    successArgs: { collectionId, pagination },
    failureType: actions.LIST_CATEGORY_PRODUCTS_FAILURE,
  });
}

export function* doListProducts({ ids }: { ids: string[] }): Saga {
  yield* request({
    type: yield* select(getDirectoryRequestType),
    apiFunction: apiEndpoints.doFetchProductsById,
    apiArgumentsArray: [ids],
    successType: actions.LIST_PRODUCTS_SUCCESS,
    failureType: actions.LIST_PRODUCTS_FAILURE,
  });
}

function* doRecommendedProductCollectionRequest(): Saga {
  try {
    const picks = yield* call(apiEndpoints.doFetchRecommendedProductCollection);
    yield* put(actions.recommendedProductCollectionSuccess(picks));
  } catch (error) {
    yield* put(actions.recommendedProductCollectionFailure(error));
  }
}

export function* productsRoot(): Saga {
  yield* takeLatest(
    actions.CHECK_SHOW_PRODUCTS_EDUCATION_MODAL,
    doCheckProductsEducationModalStatus,
  );
  yield* takeEvery(
    actions.CHECK_SHOW_PRODUCT_COLLECTION_UPDATED_TAG,
    doCheckProductCollectionUpdatedTagStatus,
  );
  yield* takeEvery(actions.LIST_CATEGORY_PRODUCTS_REQUEST, doListCategoryProducts);
  yield* takeEvery(actions.LIST_COLLECTION_PRODUCTS_REQUEST, doListCollectionProducts);
  yield* takeEvery(actions.SEARCH_PRODUCTS_REQUEST, doProductSearchRequest);
  yield* takeEvery(actions.SEARCH_PRODUCTS_PAGINATE_REQUEST, doProductSearchPaginateRequest);
  yield* takeLatest(
    actions.RECOMMENDED_PRODUCT_COLLECTION_REQUEST,
    // The picks are personal: the next consumer must not get them.
    untilSignOut(doRecommendedProductCollectionRequest),
  );
  yield* takeEvery(actions.LIST_PRODUCTS_REQUEST, doListProducts);
}
