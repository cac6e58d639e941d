/*
 * Runs what remains once a login is complete, one named step after another. The tabs come first,
 * then the launch notification, then the requests of the single features. Most requests are sent
 * without waiting for an answer, but a few steps do wait, and those hold up everything below them.
 * Each step has its own error boundary in the loop, so the order of the table matters while a
 * failure stays within its step.
 */
import { call, put, select, take } from 'redux-saga/effects';

import { untilProfileStands } from '../analytics/untilProfileStands';
import {
  FETCH_CONSUMER_PERSONALIZED_ADS_FAILURE,
  FETCH_CONSUMER_PERSONALIZED_ADS_SUCCESS,
  fetchConsumerInboxAction,
  fetchConsumerPersonalizedAdsAction,
  fetchSubscriptionStatus,
} from '../consumer/actions';
import { getMembershipEnabled } from '../consumer/flagSelectors';
import { getCountryCode } from '../consumer/selectors';
import { handleNotificationData } from '../device/handleNotificationData';
import { getPreNotificationState } from '../device/selectors';
import type { PreNotificationState } from '../device/types';
import {
  getAdsRelevancyScoreEnabled,
  getDisplayPersonalizedAdsOption,
  getInboxNotificationsEnabled,
  getMembershipWaitlistEnabled,
  getNativePinFlowEnabled,
  getShopFeedAdUnitEnabled,
  getShopFeedForAuthEnabled,
} from '../featureFlags/selectors';
import { preloadNonCriticalFailureAction } from '../launch/actions';
import { getlaunchNotification } from '../launch/selectors';
import type { PushData } from '../launch/types';
import { resetToTabRoot } from '../navigation/actions';
import { NavigationService } from '../navigation/NavigationService';
import type { AnyAction, RootState, Saga } from '../state/types';
import { isFetchDataFromStorefrontManager } from '../storefronts/selectors';
import { doGenerateKeysAndSyncWithServer } from './appKey';
import { isBuilt } from './featuresToCome';

type Step = () => Saga;

function* showTabs(): Saga {
  yield call(NavigationService.dispatch, resetToTabRoot());
}

/**
 * Runs after the tabs are shown. Without a launch notification it returns at once, so the wait for
 * the profile delays the later steps only when there is something to hand over. The app state is
 * read after that wait, so the handler gets the state as it is then.
 */
function* handOverLaunchNotification(): Saga {
  const notification: PushData | null = yield select(getlaunchNotification);
  if (!notification) return;
  yield call(untilProfileStands);
  const appState: PreNotificationState = yield select(getPreNotificationState);
  yield call(handleNotificationData, notification, appState);
}

/**
 * Builds a step that puts one action and moves on. Both checks happen when the step runs, not when
 * the table is built, so a flag that arrives during the login still counts. With promoEvents among
 * the features to come, its step ends without putting anything.
 */
const query = (
  feature: string,
  action: AnyAction,
  isDue: (state: RootState) => boolean = () => true,
): Step =>
  function* sendQuery() {
    if (isBuilt(feature) && (yield select(isDue))) yield put(action);
  };

/**
 * Picks between two requests: the slot request needs both shop feed flags, and any other
 * combination gets the general list. The flags come from the state read before the wait, so a
 * change during it has no effect on the choice.
 */
function* listAdsQuery(): Saga {
  if (!isBuilt('ads')) return;
  const state: RootState = yield select();
  // In Great Britain no ad may be asked for before it is known whether the consumer wants personal ones.
  if (getCountryCode(state) === 'GB' && getDisplayPersonalizedAdsOption(state)) {
    // The PERSONALIZED ADS STATUS step asks under the same option and has to stay above this one
    // in the table; with no request under way this take would hold up the steps below. Failure is
    // awaited as well, so a refused request still lets the sequence go on.
    yield take([FETCH_CONSUMER_PERSONALIZED_ADS_SUCCESS, FETCH_CONSUMER_PERSONALIZED_ADS_FAILURE]);
  }
  yield put(
    getShopFeedForAuthEnabled(state) && getShopFeedAdUnitEnabled(state)
      ? { type: 'ads/AD_EVENT_BY_SLOT_REQUEST', slot: 'shop_ad_slot1', preload: true }
      : { type: 'ads/LIST_AD_EVENTS_REQUEST' },
  );
}

/**
 * The call is waited for, and an error in it surfaces in the loop as APP KEY FAILED.
 */
function* syncAppKey(): Saga {
  if (yield select(getNativePinFlowEnabled)) yield call(doGenerateKeysAndSyncWithServer);
}

/**
 * The waitlist status, where enabled, is settled first, whether it succeeds or fails. Only then is
 * getMembershipEnabled read, so it sees whatever the answer has changed in the state.
 */
function* fetchMembership(): Saga {
  if (!isBuilt('membership')) return;
  if (yield select(getMembershipWaitlistEnabled)) {
    yield put({ type: 'membership/GET_MEMBERSHIP_WAITLIST_STATUS_REQUEST' });
    yield take([
      'membership/GET_MEMBERSHIP_WAITLIST_STATUS_SUCCESS',
      'membership/GET_MEMBERSHIP_WAITLIST_STATUS_FAILURE',
    ]);
  }
  if (yield select(getMembershipEnabled)) {
    yield put({ type: 'membership/GET_MEMBERSHIP_STATUS_REQUEST' });
  }
}

/** By the name that a failure is reported under. */
const steps: [string, Step][] = [
  ['TABS', showTabs],
  ['LAUNCH NOTIFICATION', handOverLaunchNotification],
  ['PROMO EVENTS', query('promoEvents', { type: 'promoEvents/LIST_PROMO_EVENTS_REQUEST' })],
  [
    'ADS RELEVANCY SCORE',
    query('ads', { type: 'ads/FETCH_ADS_RELEVANCY_SCORE_REQUEST' }, getAdsRelevancyScoreEnabled),
  ],
  [
    'SPONSORED SEARCH ADVERTISERS',
    query('ads', { type: 'ads/FETCH_SPONSORED_SEARCH_ADVERTISERS_REQUEST' }),
  ],
  ['SUBSCRIPTION STATUS', query('consumer', fetchSubscriptionStatus())],
  ['RECOMMENDED STORES', query('search', { type: 'search/RECOMMENDED_SUP_STORES_REQUEST' })],
  [
    'STOREFRONT LIST',
    query(
      'storefronts',
      { type: 'storefronts/FETCH_STOREFRONT_STORE_ID_LIST_REQUEST' },
      isFetchDataFromStorefrontManager,
    ),
  ],
  [
    'PERSONALIZED ADS STATUS',
    query('consumer', fetchConsumerPersonalizedAdsAction(), getDisplayPersonalizedAdsOption),
  ],
  ['ADS', listAdsQuery],
  ['INBOX PREFERENCE', query('consumer', fetchConsumerInboxAction(), getInboxNotificationsEnabled)],
  ['APP KEY', syncAppKey],
  ['MEMBERSHIP', fetchMembership],
  ['PRE-APPROVAL SUMMARY', query('preApprovals', { type: 'PRE_FETCH_PRE_APPROVAL_SUMMARY_FLOW' })],
];

/** The login is complete by now: a step that fails is reported, and the next one runs. */
export function* doPostAuthFinished(): Saga {
  // Each call ends before the next step begins. If syncAppKey throws Error('x'), the message is
  // "APP KEY FAILED Error: x" and MEMBERSHIP runs next.
  for (const [name, step] of steps) {
    try {
      yield call(step);
    } catch (error) {
      yield put(preloadNonCriticalFailureAction(`${name} FAILED ${String(error)}`));
    }
  }
}
