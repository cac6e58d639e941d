import { amplitudeClient } from '#/core/analytics/facade';
import { MOBILE_API_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { ask, delay, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import * as actions from './actions';
import {
  getCountryCode,
  getInboxOptin,
  getIsEmailSubscribed,
  getIsPushNotificationSubscribed,
  getIsSubscribed,
  getPersonalizedAdsOptin,
} from './selectors';

/** Milliseconds in which the consumer may change their mind: only the last choice is sent. */
const TOGGLE_DELAY = 1000;

export const mapSubscribe = (isSubscribed: boolean) => (isSubscribed ? 'SUBSCRIBE' : 'UNSUBSCRIBE');

export function* doConsumerFetchSubscriptionStatus(): Saga {
  yield* request({
    successType: actions.FETCH_SUBSCRIPTION_STATUS_SUCCESS,
    failureType: actions.FETCH_SUBSCRIPTION_STATUS_FAILURE,
    apiFunction: apiEndpoints.doFetchConsumerSubscriptionStatus,
    reads: 'account',
  });
}

const loadSubscriptionStatus = () =>
  ask(actions.fetchSubscriptionStatus(), actions.FETCH_SUBSCRIPTION_STATUS_SUCCESS);

export function* doConsumerToggleSubscription({
  isSubscribed,
}: Action<typeof actions.TOGGLE_SUBSCRIPTION_REQUEST>): Saga {
  yield* put(actions.clearUpdateFinished());
  yield* delay(TOGGLE_DELAY);
  yield* request({
    successType: actions.TOGGLE_SUBSCRIPTION_SUCCESS,
    failureType: actions.TOGGLE_SUBSCRIPTION_FAILURE,
    apiFunction: apiEndpoints.doToggleConsumerSubscription,
    apiArgumentsArray: [isSubscribed],
    changes: 'account',
  });
}

/** A change whose answer was lost may have been taken all the same. */
export function* doReadBackSubscription(): Saga {
  const restored = yield* select(getIsSubscribed);
  yield* loadSubscriptionStatus();
  if ((yield* select(getIsSubscribed)) !== restored) yield* put(actions.clearUpdateFinished());
}

// The back-end takes e-mail and push messages at once, so the one that stays goes along.

export function* doConsumerToggleSubscriptionEmailNew({
  emailOptin,
}: Action<typeof actions.TOGGLE_SUBSCRIPTION_REQUEST_EMAIL_NEW>): Saga {
  yield* put(actions.clearUpdateFinished());
  const pushOptin = yield* select(getIsPushNotificationSubscribed);
  const { type } = yield* request({
    successType: actions.TOGGLE_SUBSCRIPTION_SUCCESS_EMAIL_NEW,
    successArgs: { emailOptin },
    failureType: actions.TOGGLE_SUBSCRIPTION_FAILURE_EMAIL_NEW,
    failureArgs: { emailOptin: !emailOptin },
    apiFunction: apiEndpoints.doToggleConsumerSubscriptionNew,
    apiArgumentsArray: [mapSubscribe(emailOptin), mapSubscribe(pushOptin)],
    changes: 'account',
    readBack: {
      load: loadSubscriptionStatus,
      find: state => getIsEmailSubscribed(state) === emailOptin,
    },
  });
  if (type === actions.TOGGLE_SUBSCRIPTION_SUCCESS_EMAIL_NEW) {
    amplitudeClient.logEventWithProps('marketingSubscription', { emailOptIn: emailOptin });
  }
}

export function* doConsumerToggleSubscriptionPushNew({
  pushNotificationOptin,
}: Action<typeof actions.TOGGLE_SUBSCRIPTION_REQUEST_PUSH_NEW>): Saga {
  yield* put(actions.clearUpdateFinished());
  const emailOptin = yield* select(getIsEmailSubscribed);
  const { type } = yield* request({
    successType: actions.TOGGLE_SUBSCRIPTION_SUCCESS_PUSH_NEW,
    successArgs: { pushNotificationOptin },
    failureType: actions.TOGGLE_SUBSCRIPTION_FAILURE_PUSH_NEW,
    failureArgs: { pushNotificationOptin: !pushNotificationOptin },
    apiFunction: apiEndpoints.doToggleConsumerSubscriptionNew,
    apiArgumentsArray: [mapSubscribe(emailOptin), mapSubscribe(pushNotificationOptin)],
    changes: 'account',
    readBack: {
      load: loadSubscriptionStatus,
      find: state => getIsPushNotificationSubscribed(state) === pushNotificationOptin,
    },
  });
  if (type === actions.TOGGLE_SUBSCRIPTION_SUCCESS_PUSH_NEW) {
    amplitudeClient.logEventWithProps('marketingSubscription', {
      pushOptIn: pushNotificationOptin,
    });
  }
}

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
