import { getIsSponsoredSearchAffiliateApiEnabled } from '#/core/featureFlags/selectors';
import { EXTERNAL_REQUEST, MOBILE_API_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { select, takeEvery, takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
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

function* fetchAdsRelevencyScore(): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doAdsRelevancyScoreRequest,
    apiArgumentsArray: [],
    successType: actions.FETCH_ADS_RELEVANCY_SCORE_SUCCESS,
    failureType: actions.FETCH_ADS_RELEVANCY_SCORE_FAILURE,
  });
}

function* fetchSponsoredSearchAdvertiser(): Saga {
  if (!(yield* select(getIsSponsoredSearchAffiliateApiEnabled))) return;
  yield* request({
    type: EXTERNAL_REQUEST,
    apiFunction: apiEndpoints.doSponsoredSearchAdvertiserRequest,
    apiArgumentsArray: [],
    successType: actions.FETCH_SPONSORED_SEARCH_ADVERTISERS_SUCCESS,
    failureType: actions.FETCH_SPONSORED_SEARCH_ADVERTISERS_FAILURE,
  });
}

/** Ads are chosen for one consumer: those that come after her sign-out are dropped. */
export function* AdEventsRoot(): Saga {
  yield* takeLatest(actions.LIST_AD_EVENTS_REQUEST, untilSignOut(loadADEvents));
  yield* takeLatest(FETCH_STOREFRONT_ADS_REQUEST, untilSignOut(loadStorefrontsADEvents));
  yield* takeEvery(actions.AD_EVENT_BY_SLOT_REQUEST, untilSignOut(loadADEventBySlot));
  yield* takeEvery(
    LIST_SPONSORED_CATEGORY_STORES_REQUEST,
    untilSignOut(loadShopTileEventByCategory),
  );
  yield* takeLatest(
    actions.FETCH_SPONSORED_SEARCH_ADVERTISERS_REQUEST,
    fetchSponsoredSearchAdvertiser,
  );
  yield* takeLatest(actions.FETCH_ADS_RELEVANCY_SCORE_REQUEST, fetchAdsRelevencyScore);
}
