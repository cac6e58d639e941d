import { STOREFRONT_ENTRYPOINT_CATEGORY_SLUG } from '#/core/config/shopDirectory';
import { getShopFeedForAuthEnabled } from '#/core/featureFlags/selectors';
import { SHOP_DIRECTORY_AUTHORIZED_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { buildStoresUrl } from '#/core/requests/storeUrls';
import type { Action } from '#/core/state/actions';
import { fork, put, selectState } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { getIsGuest } from '#/features/service/device/selectors';
import { getCategoryFromFeed } from '#/features/shopping/feed/selectors';
import { getSearchPlace } from '#/features/shopping/search/selectors';
import { getGhostCardStoresEnabled } from '#/features/shopping/singleUseCard/selectors';
import * as types from '../actions';
import { getDirectoryRequestType } from '../getDirectoryRequestType';
import { getActiveStoreFilters, getActiveStoreSort } from '../selectors';
import { DEFAULT_STORE_SORT_OPTION } from '../shopLayoutConstants';
import type { ListedCategory } from '../types';

const isStorefrontEntry = ({ slug }: ListedCategory) =>
  slug === STOREFRONT_ENTRYPOINT_CATEGORY_SLUG;

const getFirstPageUrl = (state: RootState, category: ListedCategory) => {
  if (isStorefrontEntry(category))
    return buildStoresUrl(`categories/${category.slug}/stores_personalized`);
  const followsFeed = !getIsGuest(state) && getShopFeedForAuthEnabled(state);
  return (
    (followsFeed && getCategoryFromFeed(category.id)(state)?.resources?.storesUrl) ||
    category.storesUrl
  );
};

function* listFeaturedStore(state: RootState, category: ListedCategory, url: string): Saga {
  yield* request({
    type: getDirectoryRequestType(state),
    apiFunction: apiEndpoints.doFetchCategoryFeaturedStores,
    apiArgumentsArray: [url, getGhostCardStoresEnabled(state)],
    successType: types.LIST_CATEGORY_FEATURED_STORES_SUCCESS,
    successArgs: { category },
    failureType: types.LIST_CATEGORY_FEATURED_STORES_FAILURE,
  });
}

export function* doListCategoryStores({
  category,
  pagination,
}: Action<typeof types.LIST_CATEGORY_STORES_REQUEST>): Saga {
  const state = yield* selectState();
  const isPlain = isStorefrontEntry(category);
  if (category.featuredStoresUrl && !isPlain) {
    yield* put({ type: types.LIST_CATEGORY_FEATURED_STORES_REQUEST });
    yield* fork(listFeaturedStore, state, category, category.featuredStoresUrl);
  }

  const askedWith = { filters: getActiveStoreFilters(state), sort: getActiveStoreSort(state) };
  const url =
    (pagination && state.store.links[category.id]?.next) || getFirstPageUrl(state, category);
  // Without an address the request, and the consumer's token, would go to a relative one.
  if (!url) {
    yield* put({ type: types.LIST_CATEGORY_STORES_FAILURE, error: new Error('No stores address') });
    return;
  }
  yield* request({
    type: getDirectoryRequestType(state),
    apiFunction: apiEndpoints.doFetchCategoryStores,
    apiArgumentsArray: [
      url,
      isPlain ? [] : askedWith.filters,
      isPlain ? DEFAULT_STORE_SORT_OPTION : askedWith.sort,
      getGhostCardStoresEnabled(state),
    ],
    successType: types.LIST_CATEGORY_STORES_SUCCESS,
    successArgs: { category, pagination, askedWith, searchPlace: getSearchPlace(state) },
    failureType: types.LIST_CATEGORY_STORES_FAILURE,
  });
}

export function* doListBuilderCategoryStores({
  category,
}: Action<typeof types.LIST_BUILDER_CATEGORY_STORES_REQUEST>): Saga {
  const state = yield* selectState();
  yield* request({
    type: getDirectoryRequestType(state),
    apiFunction: apiEndpoints.doFetchCategoryStoresPersonal,
    apiArgumentsArray: [
      category.slug,
      getActiveStoreFilters(state),
      getActiveStoreSort(state),
      getGhostCardStoresEnabled(state),
    ],
    successType: types.LIST_BUILDER_CATEGORY_STORES_SUCCESS,
    successArgs: { category },
    failureType: types.LIST_BUILDER_CATEGORY_STORES_FAILURE,
  });
}

export function* doListStorefrontStores({
  category,
}: Action<typeof types.LIST_STOREFRONT_STORES_REQUEST>): Saga {
  const state = yield* selectState();
  yield* request({
    type: SHOP_DIRECTORY_AUTHORIZED_REQUEST,
    apiFunction: apiEndpoints.doFetchCategoryStoresPersonal,
    apiArgumentsArray: [
      category.slug,
      [],
      DEFAULT_STORE_SORT_OPTION,
      getGhostCardStoresEnabled(state),
    ],
    successType: types.LIST_STOREFRONT_STORES_SUCCESS,
    successArgs: { category },
    failureType: types.LIST_STOREFRONT_STORES_FAILURE,
  });
}
