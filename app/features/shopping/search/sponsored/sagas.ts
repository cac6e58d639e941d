import { amplitudeClient } from '#/core/analytics/facade';
import { setSettings, settings } from '#/core/config/settings';
import {
  APP_STORE_URL,
  BIDDING_SEARCH_PLACEMENT_ID,
  CONNEXITY_PLACEMENT_ID,
} from '#/core/constants/outsideServices';
import { asApiError } from '#/core/errors/asApiError';
import { isIOS } from '#/core/helpers/platform';
import { EXTERNAL_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { call, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getUserAgent } from '#/platform/device/deviceInfo';
import * as actions from '../actions';
import { getSearchPlace } from '../selectors';
import type { OfPlace } from '../shopAndInStore';
import type { SearchPlace } from '../types';
import { getSponsoredBiddingSearchEnable } from './flagSelectors';
import { readBiddingAds, readFeedAds } from './readAnswers';

const SYSTEM = isIOS ? 'IOS' : 'ANDROID';

const logFailure = (error: unknown) =>
  amplitudeClient.logEventWithProps('Shop - Sponsored Search - Failed', {
    error: asApiError(error).message,
  });

const findUserAgent = async () => {
  if (settings.defaultUA) return settings.defaultUA;
  const defaultUA = await getUserAgent();
  setSettings({ ...settings, defaultUA });
  return defaultUA;
};

type Question = Parameters<typeof apiEndpoints.doSponsoredSearchRequest>;

const askFeed = (question: Question, successArgs: OfPlace) =>
  request({
    type: EXTERNAL_REQUEST,
    apiFunction: apiEndpoints.doSponsoredSearchRequest,
    apiArgumentsArray: question,
    successType: actions.SEARCH_SPONSORED_SUCCESS,
    successArgs,
    failureType: actions.SEARCH_SPONSORED_FAILURE,
  });

const askBidding = (question: Question, successArgs: OfPlace) =>
  request({
    type: EXTERNAL_REQUEST,
    apiFunction: apiEndpoints.doSponsoredBiddingSearchRequest,
    apiArgumentsArray: [...question, BIDDING_SEARCH_PLACEMENT_ID[SYSTEM]],
    successType: actions.SEARCH_SPONSORED_BIDDING_SUCCESS,
    successArgs,
    failureType: actions.SEARCH_SPONSORED_BIDDING_FAILURE,
  });

export function* doSponsoredSearch(query: string, limit: number): Saga {
  const isBidding = yield* select(getSponsoredBiddingSearchEnable);
  const own = { searchPlace: yield* select(getSearchPlace) };
  const userAgent = yield* call(findUserAgent);
  const question: Question = [query.trim(), limit, 'searchbox', userAgent, APP_STORE_URL[SYSTEM]];
  const outcome = yield* (isBidding ? askBidding : askFeed)(question, own);
  if ('error' in outcome) {
    logFailure(outcome.error);
    return;
  }

  const ads = (isBidding ? readBiddingAds : readFeedAds)(outcome.data);
  if (ads.sponsoredResults.length === 0) {
    amplitudeClient.logEventWithProps('Shop - Sponsored Search - Empty result', {
      query: ads.sponsoredSearchQuery,
    });
  }
}

export function* doSponsoredProductSearch(
  query: string,
  limit: number,
  searchPlace: SearchPlace,
): Saga {
  const outcome = yield* request({
    type: EXTERNAL_REQUEST,
    apiFunction: apiEndpoints.doSponsoredProductSearchRequest,
    apiArgumentsArray: [query.trim(), limit, CONNEXITY_PLACEMENT_ID[SYSTEM]],
    successType: actions.SEARCH_SPONSORED_PRODUCT_SUCCESS,
    successArgs: { query, searchPlace },
    failureType: actions.SEARCH_SPONSORED_PRODUCT_FAILURE,
  });
  if ('error' in outcome) logFailure(outcome.error);
}
