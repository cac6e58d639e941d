import { MOBILE_API_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { ask, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import * as actions from './actions';
import { mapSubscribe } from './marketingSagas';
import { getCountryCode, getInboxOptin, getPersonalizedAdsOptin } from './selectors';

export function* doConsumerFetchInboxToggle(): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    successType: actions.FETCH_CONSUMER_INBOX_TOGGLE_SUCCESS,
    failureType: actions.FETCH_CONSUMER_INBOX_TOGGLE_FAILURE,
    apiFunction: apiEndpoints.doFetchConsumerInboxToggleRequest,
    reads: 'account',
  });
}

export function* doConsumerUpdateInboxToggle({
  optIn,
}: Action<typeof actions.UPDATE_CONSUMER_INBOX_TOGGLE>): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    successType: actions.UPDATE_CONSUMER_INBOX_TOGGLE_SUCCESS,
    successArgs: { optIn },
    failureType: actions.UPDATE_CONSUMER_INBOX_TOGGLE_FAILURE,
    failureArgs: { optIn: !optIn },
    apiFunction: apiEndpoints.doUpdateConsumerInboxRequest,
    apiArgumentsArray: [optIn],
    changes: 'account',
    readBack: {
      load: () =>
        ask(actions.fetchConsumerInboxAction(), actions.FETCH_CONSUMER_INBOX_TOGGLE_SUCCESS),
      find: state => getInboxOptin(state) === optIn,
    },
  });
}

export function* doConsumerFetchPersonalizedAdsStatus(): Saga {
  const countryCode = yield* select(getCountryCode);
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    successType: actions.FETCH_CONSUMER_PERSONALIZED_ADS_SUCCESS,
    successArgs: { countryCode },
    failureType: actions.FETCH_CONSUMER_PERSONALIZED_ADS_FAILURE,
    apiFunction: apiEndpoints.doFetchConsumerPersonalizedAdsRequest,
    reads: 'account',
  });
}

export function* doConsumerUpdatePersonalizedAds({
  personalizedAds,
}: Action<typeof actions.UPDATE_CONSUMER_PERSONALIZED_ADS>): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    successType: actions.UPDATE_CONSUMER_PERSONALIZED_ADS_SUCCESS,
    successArgs: { personalizedAds },
    failureType: actions.UPDATE_CONSUMER_PERSONALIZED_ADS_FAILURE,
    failureArgs: { personalizedAds: !personalizedAds },
    apiFunction: apiEndpoints.doUpdateConsumerPersonalizedAdsRequest,
    apiArgumentsArray: [mapSubscribe(personalizedAds)],
    changes: 'account',
    readBack: {
      load: () =>
        ask(
          actions.fetchConsumerPersonalizedAdsAction(),
          actions.FETCH_CONSUMER_PERSONALIZED_ADS_SUCCESS,
        ),
      find: state => getPersonalizedAdsOptin(state) === personalizedAds,
    },
  });
}

export function* doConsumerFetchPromoWallet(): Saga {
  yield* request({
    successType: actions.FETCH_CONSUMER_PROMO_WALLET_SUCCESS,
    failureType: actions.FETCH_CONSUMER_PROMO_WALLET_FAILURE,
    reads: 'cashback',
    apiFunction: apiEndpoints.doFetchConsumerPromoWalletRequest,
  });
}
