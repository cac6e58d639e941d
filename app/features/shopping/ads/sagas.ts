/*
 * Connects the actions that ask for ads, advertisers and scores to the sagas that load them, and
 * starts the regular check for ended ads. Results come back as success or failure actions, which
 * the reducer stores. The choice between takeLatest and takeEvery decides whether a new request
 * replaces a running one or joins it.
 */
import { environment } from '#/core/config/environment';
import {
  getIsSponsoredSearchAffiliateApiEnabled,
  getValidateAdsEndDateEnabled,
} from '#/core/featureFlags/selectors';
import { EXTERNAL_REQUEST, MOBILE_API_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { call, delay, select, takeEvery, takeLatest } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import type { Saga } from '#/core/state/types';
import { CREDENTIAL_RECEIVED } from '#/features/comingIn/auth/actions';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import { FETCH_STOREFRONT_ADS_REQUEST } from '#/features/shopping/storefronts/actions';
import { LIST_SPONSORED_CATEGORY_STORES_REQUEST } from '#/features/shopping/stores/actions';
import * as actions from './actions';
import {
  loadADEventBySlot,
  loadADEvents,
  loadShopTileEventByCategory,
  loadStorefrontsADEvents,
} from './loading/loaders';
import { validateAdsEndDate } from './loading/validateAdsEndDate';

function* fetchAdsRelevencyScore(): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doAdsRelevancyScoreRequest,
    successType: actions.FETCH_ADS_RELEVANCY_SCORE_SUCCESS,
    failureType: actions.FETCH_ADS_RELEVANCY_SCORE_FAILURE,
  });
}

function* fetchSponsoredSearchAdvertiser(): Saga {
  // With the flag off the request ends here with neither a success nor a failure action, so the
  // stored advertisers stay as they were.
  if (!(yield* select(getIsSponsoredSearchAffiliateApiEnabled))) return;
  yield* request({
    type: EXTERNAL_REQUEST,
    apiFunction: apiEndpoints.doSponsoredSearchAdvertiserRequest,
    successType: actions.FETCH_SPONSORED_SEARCH_ADVERTISERS_SUCCESS,
    failureType: actions.FETCH_SPONSORED_SEARCH_ADVERTISERS_FAILURE,
  });
}

/** A signed-in consumer sees no ad after its end. */
function* dropEndedAds(): Saga {
  // The wait comes first, so nothing is checked at the moment of log-in. Both the delay and the
  // flag are read again on each turn: switching the flag on or off takes effect at the next one,
  // without a restart.
  while (true) {
    yield* delay(environment.isTest ? 3_600_000 : 1000);
    if (yield* select(getValidateAdsEndDateEnabled)) yield* call(guard(validateAdsEndDate));
  }
}

/** Ads are chosen for one consumer: those that come after her sign-out are dropped. */
export function* AdEventsRoot(): Saga {
  // A newer request for the whole list cancels the load still running, so an older answer cannot
  // overwrite a newer one.
  yield* takeLatest(actions.LIST_AD_EVENTS_REQUEST, untilSignOut(loadADEvents));
  yield* takeLatest(FETCH_STOREFRONT_ADS_REQUEST, untilSignOut(loadStorefrontsADEvents));
  // Slots load side by side. With takeLatest, asking for a second slot would cancel the first,
  // which would then stay marked as fetching.
  yield* takeEvery(actions.AD_EVENT_BY_SLOT_REQUEST, untilSignOut(loadADEventBySlot));
  yield* takeEvery(
    LIST_SPONSORED_CATEGORY_STORES_REQUEST,
    untilSignOut(loadShopTileEventByCategory),
  );
  yield* takeLatest(
    actions.FETCH_SPONSORED_SEARCH_ADVERTISERS_REQUEST,
    fetchSponsoredSearchAdvertiser,
  );
  // A new credential replaces the running loop instead of adding another, so there is one check
  // per interval however often credentials arrive.
  yield* takeLatest(CREDENTIAL_RECEIVED, untilSignOut(dropEndedAds));
  yield* takeLatest(actions.FETCH_ADS_RELEVANCY_SCORE_REQUEST, fetchAdsRelevencyScore);
}
