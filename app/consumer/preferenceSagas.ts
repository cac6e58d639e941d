/*
 * Reads and changes the consumer's inbox and personalized-ads settings, and reads the promo
 * wallet. The settings name MOBILE_API_PROXY_REQUEST as their type, which replaces the default
 * that request fills in, while the wallet keeps that default. None of these sagas waits for an
 * answer: the outcome arrives as the success or failure action named in the request.
 */
import { select } from 'redux-saga/effects';

import type { CountryCode } from '../constants/regions';
import { MOBILE_API_PROXY_REQUEST } from '../requests/actionTypes';
import { apiEndpoints } from '../requests/apiEndpoints';
import type { AnyAction, Saga } from '../state/types';
import * as actions from './actions';
import { mapSubscribe } from './marketingSagas';
import { request } from './request';
import { getCountryCode } from './selectors';

export function* doConsumerFetchInboxToggle(): Saga {
  yield request({
    type: MOBILE_API_PROXY_REQUEST,
    successType: actions.FETCH_CONSUMER_INBOX_TOGGLE_SUCCESS,
    failureType: actions.FETCH_CONSUMER_INBOX_TOGGLE_FAILURE,
    apiFunction: apiEndpoints.doFetchConsumerInboxToggleRequest,
  });
}

/**
 * The new value goes out as it came in the action, and nothing is changed locally before the
 * server answers.
 */
export function* doConsumerUpdateInboxToggle({ optIn }: AnyAction): Saga {
  yield request({
    type: MOBILE_API_PROXY_REQUEST,
    successType: actions.UPDATE_CONSUMER_INBOX_TOGGLE_SUCCESS,
    failureType: actions.UPDATE_CONSUMER_INBOX_TOGGLE_FAILURE,
    apiFunction: apiEndpoints.doUpdateConsumerInboxRequest,
    apiArgumentsArray: [optIn],
  });
}

export function* doConsumerFetchPersonalizedAdsStatus(): Saga {
  // Read before the request is put, so the success arguments carry the country that held when the
  // question was asked.
  const countryCode: CountryCode = yield select(getCountryCode);
  yield request({
    type: MOBILE_API_PROXY_REQUEST,
    successType: actions.FETCH_CONSUMER_PERSONALIZED_ADS_SUCCESS,
    successArgs: { countryCode },
    failureType: actions.FETCH_CONSUMER_PERSONALIZED_ADS_FAILURE,
    apiFunction: apiEndpoints.doFetchConsumerPersonalizedAdsRequest,
  });
}

export function* doConsumerUpdatePersonalizedAds({ personalizedAds }: AnyAction): Saga {
  // The choice passes through mapSubscribe, the marketing sagas' mapping, before it is sent. The
  // inbox toggle above sends its value unmapped.
  yield request({
    type: MOBILE_API_PROXY_REQUEST,
    successType: actions.UPDATE_CONSUMER_PERSONALIZED_ADS_SUCCESS,
    failureType: actions.UPDATE_CONSUMER_PERSONALIZED_ADS_FAILURE,
    apiFunction: apiEndpoints.doUpdateConsumerPersonalizedAdsRequest,
    apiArgumentsArray: [mapSubscribe(personalizedAds)],
  });
}

export function* doConsumerFetchPromoWallet(): Saga {
  yield request({
    successType: actions.FETCH_CONSUMER_PROMO_WALLET_SUCCESS,
    failureType: actions.FETCH_CONSUMER_PROMO_WALLET_FAILURE,
    apiFunction: apiEndpoints.doFetchConsumerPromoWalletRequest,
  });
}
