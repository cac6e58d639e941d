import { takeEvery, takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import * as types from './actions';
import {
  doListBuilderCategoryStores,
  doListCategoryStores,
  doListStorefrontStores,
} from './flows/listings';
import { doPreloadStores } from './flows/preload';
import {
  doListRecommendedInStoreStores,
  doListRecommendedStores,
  doListSponsoredCategoriesStores,
} from './flows/recommendations';
import { doSearchStores, doSearchStoresPaginate, doTrendingDealsStoresFetch } from './flows/search';

export function* storesRoot(): Saga {
  yield* takeEvery(types.LIST_RECOMMENDED_STORES_REQUEST, doListRecommendedStores);
  yield* takeEvery(types.LIST_RECOMMENDED_IN_STORE_STORES_REQUEST, doListRecommendedInStoreStores);
  yield* takeEvery(types.LIST_CATEGORY_STORES_REQUEST, doListCategoryStores);
  yield* takeEvery(types.LIST_BUILDER_CATEGORY_STORES_REQUEST, doListBuilderCategoryStores);
  yield* takeEvery(types.LIST_STOREFRONT_STORES_REQUEST, doListStorefrontStores);
  yield* takeEvery(types.SEARCH_STORES_REQUEST, doSearchStores);
  yield* takeEvery(types.SEARCH_STORES_PAGINATE, untilSignOut(doSearchStoresPaginate));
  yield* takeLatest(types.PRELOAD_STORES, untilSignOut(doPreloadStores));
  yield* takeLatest(
    types.LIST_SPONSORED_CATEGORIES_STORES_REQUEST,
    doListSponsoredCategoriesStores,
  );
  yield* takeLatest(types.TRENDING_DEALS_STORES_FETCH_REQUEST, doTrendingDealsStoresFetch);
}
