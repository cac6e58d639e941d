/*
 * Ties the consumer actions to the sagas that serve them. consumerRoot starts the watchers, and
 * most workers put a request whose outcome comes back as another action. FETCH_CONSUMER_SUCCESS is
 * itself watched, so each successful fetch of the consumer also stores the e-mail for the next
 * log-in.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { all, put, takeLatest } from 'redux-saga/effects';

import { USER_EMAIL_SET } from '../auth/actions';
import { COMPLETE_CARD_ADD_SUCCESS } from '../cards/actions';
import { LAST_USER_EMAIL } from '../constants/storageKeys';
import { apiEndpoints } from '../requests/apiEndpoints';
import { guard } from '../state/sagaHelpers';
import type { AnyAction, Saga } from '../state/types';
import * as account from './accountSagas';
import * as actions from './actions';
import * as marketing from './marketingSagas';
import * as preferences from './preferenceSagas';
import { request } from './request';
import type { ConsumerRecord } from './types';

/**
 * Ends as soon as the request is put; the answer is picked up by the watcher on
 * FETCH_CONSUMER_SUCCESS.
 */
export function* doConsumerFetch(): Saga {
  yield request({
    successType: actions.FETCH_CONSUMER_SUCCESS,
    failureType: actions.FETCH_CONSUMER_FAILURE,
    apiFunction: apiEndpoints.doFetchConsumerRequest,
  });
}

/** The log-in screens of the next start offer this e-mail. */
export function* doConsumerDataUpdate({
  data: { email },
}: AnyAction & { data: ConsumerRecord }): Saga {
  // Yielding the promise makes the saga wait for the write. A rejected write throws here, and the
  // store is then not told of the e-mail.
  yield AsyncStorage.setItem(LAST_USER_EMAIL, email);
  yield put({ type: USER_EMAIL_SET, userEmail: email });
}

/**
 * takeLatest forks, so all the watchers start at once and the root lives as long as they do. A
 * repeated action cancels the earlier run of its own watcher only: a second tag creation ends the
 * first one's wait, though not the request already put, and leaves a running update alone. An
 * error that escaped a worker would abort the root and with it the other watchers, so wrap a new
 * worker in guard like the rest.
 */
export function* consumerRoot(): Saga {
  yield all([
    takeLatest(actions.GET_CONSUMER_TAGS, guard(account.doGetConsumerTags)),
    takeLatest(actions.CREATE_CONSUMER_TAG, guard(account.doCreateConsumerTag)),
    takeLatest(actions.UPDATE_CONSUMER_TAG, guard(account.doUpdateConsumerTag)),
    takeLatest(actions.REACTIVATE_CONSUMER_REQUEST, guard(account.doReactivateConsumerRequest)),
    takeLatest(actions.DEACTIVATE_CONSUMER_REQUEST, guard(account.doDeactivateConsumerRequest)),
    takeLatest(
      actions.DEACTIVATE_CONSUMER_ELIGIBILITY_REQUEST,
      guard(account.doDeactivateConsumerEligibilityRequest),
    ),
    takeLatest([actions.FETCH_CONSUMER_REQUEST, COMPLETE_CARD_ADD_SUCCESS], guard(doConsumerFetch)),
    takeLatest(actions.TOGGLE_SUBSCRIPTION_REQUEST, guard(marketing.doConsumerToggleSubscription)),
    takeLatest(
      actions.FETCH_SUBSCRIPTION_STATUS_REQUEST,
      guard(marketing.doConsumerFetchSubscriptionStatus),
    ),
    takeLatest(
      actions.TOGGLE_SUBSCRIPTION_REQUEST_EMAIL_NEW,
      guard(marketing.doConsumerToggleSubscriptionEmailNew),
    ),
    takeLatest(
      actions.TOGGLE_SUBSCRIPTION_REQUEST_PUSH_NEW,
      guard(marketing.doConsumerToggleSubscriptionPushNew),
    ),
    takeLatest(actions.FETCH_CONSUMER_SUCCESS, guard(doConsumerDataUpdate)),
    takeLatest(actions.FETCH_CONSUMER_SESSIONS_REQUEST, guard(account.doConsumerSessionsFetch)),
    takeLatest(actions.LOG_OUT_CONSUMER_SESSIONS_REQUEST, guard(account.doLogoutSessionRequest)),
    takeLatest(actions.FETCH_CONSUMER_PROMO_WALLET, guard(preferences.doConsumerFetchPromoWallet)),
    takeLatest(
      actions.FETCH_CONSUMER_PERSONALIZED_ADS,
      guard(preferences.doConsumerFetchPersonalizedAdsStatus),
    ),
    takeLatest(actions.FETCH_CONSUMER_INBOX_TOGGLE, guard(preferences.doConsumerFetchInboxToggle)),
    takeLatest(
      actions.UPDATE_CONSUMER_INBOX_TOGGLE,
      guard(preferences.doConsumerUpdateInboxToggle),
    ),
    takeLatest(
      actions.UPDATE_CONSUMER_PERSONALIZED_ADS,
      guard(preferences.doConsumerUpdatePersonalizedAds),
    ),
  ]);
}
