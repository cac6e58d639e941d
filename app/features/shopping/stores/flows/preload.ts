import { amplitudeClient } from '#/core/analytics/facade';
import { SessionNames, startTrace } from '#/core/analytics/tracing';
import { writeDown } from '#/core/errors/writeDown';
import {
  getIsSponsoredCategoryStoresEnabled,
  getShopFeedAdUnitEnabled,
  getShopFeedForAuthEnabled,
} from '#/core/featureFlags/selectors';
import { action } from '#/core/state/actions';
import { all, ask, put, selectState, until } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { listAdEvents } from '#/features/shopping/ads/actions';
import { getShopFeed } from '#/features/shopping/feed/actions';
import { getIsFeedFullyPaginated } from '#/features/shopping/feed/selectors';
import { recommendedProductCollectionRequest } from '#/features/shopping/products/actions';
import { captureException } from '#/platform/measuring/crashReporting';
import {
  LIST_RECOMMENDED_STORES_FAILURE,
  LIST_RECOMMENDED_STORES_REQUEST,
  LIST_RECOMMENDED_STORES_SUCCESS,
  LIST_SPONSORED_CATEGORIES_STORES_REQUEST,
} from '../actions';
import * as categories from '../categories/actions';

/** How the report names what has failed. */
const FAILURES: Partial<Record<string, string>> = {
  [categories.LIST_CATEGORIES_FAILURE]: 'categories',
  [categories.LIST_FEATURED_CATEGORIES_FAILURE]: 'featuredCategories',
  [LIST_RECOMMENDED_STORES_FAILURE]: 'recommendedCategory',
};

function* loadLists(hasFeed: boolean) {
  yield* put({ type: categories.LIST_CATEGORY_CHIPS_REQUEST });
  yield* put(recommendedProductCollectionRequest());
  if (hasFeed) yield* put(getShopFeed());
  return yield* all([
    ask(action(categories.LIST_CATEGORIES_REQUEST), [
      categories.LIST_CATEGORIES_SUCCESS,
      categories.LIST_CATEGORIES_FAILURE,
    ]),
    ask(action(LIST_RECOMMENDED_STORES_REQUEST), [
      LIST_RECOMMENDED_STORES_SUCCESS,
      LIST_RECOMMENDED_STORES_FAILURE,
    ]),
    ...(hasFeed
      ? []
      : [
          ask(action(categories.LIST_FEATURED_CATEGORIES_REQUEST), [
            categories.LIST_FEATURED_CATEGORIES_SUCCESS,
            categories.LIST_FEATURED_CATEGORIES_FAILURE,
          ]),
        ]),
  ]);
}

/** The shop's first load: after a log-in, and when the consumer tries again. */
export function* doPreloadStores(): Saga {
  const state = yield* selectState();
  const hasFeed = getShopFeedForAuthEnabled(state);
  const trace = startTrace({ name: SessionNames.shop[hasFeed ? 'preloadv2' : 'preloadv1'] });

  const failure = (yield* loadLists(hasFeed)).find(({ type }) => FAILURES[type]);
  if (failure) {
    captureException(
      new Error(
        `LIST CATEGORIES STORES FAILURE: ${writeDown({ [FAILURES[failure.type]!]: failure })}`,
      ),
    );
    amplitudeClient.logEvent('ShopDirectory - ListCategoriesStores - Failed');
    return;
  }

  if (hasFeed) yield* until(getIsFeedFullyPaginated);
  if (hasFeed && getShopFeedAdUnitEnabled(state)) yield* put(listAdEvents());
  if (getIsSponsoredCategoryStoresEnabled(state))
    yield* put({ type: LIST_SPONSORED_CATEGORIES_STORES_REQUEST });
  trace.stop();
  amplitudeClient.logEvent('ShopDirectory - ListCategoriesStores - Success');
}
