import { amplitudeClient } from '#/core/analytics/facade';
import { SessionNames, startTrace } from '#/core/analytics/tracing';
import { writeDown } from '#/core/errors/writeDown';
import {
  getIsSponsoredCategoryStoresEnabled,
  getShopFeedAdUnitEnabled,
  getShopFeedForAuthEnabled,
} from '#/core/featureFlags/selectors';
import { all, put, race, selectState, take } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { listAdEvents } from '#/features/shopping/ads/actions';
import { GET_FEED_SUCCESS, getShopFeed } from '#/features/shopping/feed/actions';
import { recommendedProductCollectionRequest } from '#/features/shopping/products/actions';
import { captureException } from '#/platform/measuring/crashReporting';
import {
  LIST_RECOMMENDED_STORES_FAILURE,
  LIST_RECOMMENDED_STORES_REQUEST,
  LIST_RECOMMENDED_STORES_SUCCESS,
  LIST_SPONSORED_CATEGORIES_STORES_REQUEST,
} from '../actions';
import * as categories from '../categories/actions';

const waitForOutcome = () =>
  race({
    done: all([
      take(categories.LIST_CATEGORIES_SUCCESS),
      take(LIST_RECOMMENDED_STORES_SUCCESS),
      take([categories.LIST_FEATURED_CATEGORIES_SUCCESS, GET_FEED_SUCCESS]),
    ]),
    categories: take(categories.LIST_CATEGORIES_FAILURE),
    featuredCategories: take(categories.LIST_FEATURED_CATEGORIES_FAILURE),
    recommendedCategory: take(LIST_RECOMMENDED_STORES_FAILURE),
  });

function* requestAll(hasFeed: boolean): Saga {
  yield* put({ type: categories.LIST_CATEGORY_CHIPS_REQUEST });
  yield* put({ type: categories.LIST_CATEGORIES_REQUEST });
  yield* put({ type: LIST_RECOMMENDED_STORES_REQUEST });
  yield* put(recommendedProductCollectionRequest());
  yield* put(hasFeed ? getShopFeed() : { type: categories.LIST_FEATURED_CATEGORIES_REQUEST });
}

/** The shop's first load: after a log-in, and when the consumer tries again. */
export function* doPreloadStores(): Saga {
  const state = yield* selectState();
  const hasFeed = getShopFeedForAuthEnabled(state);
  const trace = startTrace({ name: SessionNames.shop[hasFeed ? 'preloadv2' : 'preloadv1'] });

  // Listens before it asks: recommendations that are switched off answer at once.
  const [outcome] = yield* all([waitForOutcome(), requestAll(hasFeed)]);
  if (!outcome.done) {
    captureException(new Error(`LIST CATEGORIES STORES FAILURE: ${writeDown(outcome)}`));
    amplitudeClient.logEvent('ShopDirectory - ListCategoriesStores - Failed');
    return;
  }

  if (hasFeed && getShopFeedAdUnitEnabled(state)) yield* put(listAdEvents());
  if (getIsSponsoredCategoryStoresEnabled(state))
    yield* put({ type: LIST_SPONSORED_CATEGORIES_STORES_REQUEST });
  trace.stop();
  amplitudeClient.logEvent('ShopDirectory - ListCategoriesStores - Success');
}
