import { untilProfileStands } from '#/core/analytics/untilProfileStands';
import {
  getAdsRelevancyScoreEnabled,
  getDisplayPersonalizedAdsOption,
  getInboxNotificationsEnabled,
  getNativePinFlowEnabled,
} from '#/core/featureFlags/selectors';
import { resetToTabRoot } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { AppAction } from '#/core/state/actions';
import { ask, call, put, select, selectState } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import {
  FETCH_CONSUMER_PERSONALIZED_ADS_FAILURE,
  FETCH_CONSUMER_PERSONALIZED_ADS_SUCCESS,
  fetchConsumerInboxAction,
  fetchConsumerPersonalizedAdsAction,
  fetchSubscriptionStatus,
} from '#/features/account/consumer/actions';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { askForCreditConsentAfterLogin } from '#/features/account/creditLimit/consent/askAfterLogin';
import {
  CLEAR_LAST_ID_CHECK_WORKFLOW,
  startIdCheckWorkflow,
} from '#/features/comingIn/idCheck/actions';
import { getCurrentWorkflow, getLastWorkflow } from '#/features/comingIn/idCheck/selectors';
import { preloadNonCriticalFailureAction } from '#/features/comingIn/launch/actions';
import { getlaunchNotification } from '#/features/comingIn/launch/selectors';
import { prefetchLumoraCard } from '#/features/inStore/lumoraCard/flows/getCard';
import { doGenerateKeysAndSyncWithServer } from '#/features/inStore/lumoraCard/pin/syncPinKey';
import { preFetchPreApprovalSummaryFlow } from '#/features/inStore/preApprovals/actions';
import { doReportLeftCheckout } from '#/features/rewards/carbonOffset/sagas';
import { getMembershipStatus } from '#/features/rewards/membership/actions';
import { doGoOnWithPayment } from '#/features/rewards/membership/flows/billing';
import { fetchWaitlist } from '#/features/rewards/membership/flows/status';
import { getMembershipEnabled } from '#/features/rewards/membership/selectors';
import { listPromoEvents } from '#/features/rewards/promoEvents/actions';
import { handleNotificationData } from '#/features/service/device/handleNotificationData';
import { getPreNotificationState } from '#/features/service/device/selectors';
import {
  FETCH_ADS_RELEVANCY_SCORE_REQUEST,
  FETCH_SPONSORED_SEARCH_ADVERTISERS_REQUEST,
  listAdBySlot,
  listAdEvents,
  preloadAdBySlot,
} from '#/features/shopping/ads/actions';
import { ADS_SHOP_AD_SLOT1, ADS_SHOP_AD_SLOT2 } from '#/features/shopping/ads/constants';
import { getAreAdUnitsInFeed } from '#/features/shopping/ads/loading/placements';
import { getAds } from '#/features/shopping/ads/selectors';
import { RECOMMENDED_SUP_STORES_REQUEST } from '#/features/shopping/search/actions';
import { doTellOfKeptCard } from '#/features/shopping/singleUseCard/sagas';
import { fetchStorefrontIdList } from '#/features/shopping/storefronts/actions';
import { isFetchDataFromStorefrontManager } from '#/features/shopping/storefronts/selectors';

type Step = () => Saga;

function* showTabs(): Saga {
  yield* call(NavigationService.dispatch, resetToTabRoot());
}

function* handOverLaunchNotification(): Saga {
  const notification = yield* select(getlaunchNotification);
  if (!notification) return;
  yield* call(untilProfileStands);
  const appState = yield* select(getPreNotificationState);
  yield* call(handleNotificationData, notification, appState);
}

const query = (action: AppAction, isDue: (state: RootState) => boolean = () => true): Step =>
  function* sendQuery() {
    if (yield* select(isDue)) yield* put(action);
  };

function* fetchAdConsent(): Saga {
  if (!(yield* select(getDisplayPersonalizedAdsOption))) return;
  const question = fetchConsumerPersonalizedAdsAction();
  if ((yield* select(getCountryCode)) !== 'GB') {
    yield* put(question);
    return;
  }
  // British ads are chosen by it.
  yield* ask(question, [
    FETCH_CONSUMER_PERSONALIZED_ADS_SUCCESS,
    FETCH_CONSUMER_PERSONALIZED_ADS_FAILURE,
  ]);
}

function* listAds(): Saga {
  const state = yield* selectState();
  if (!getAreAdUnitsInFeed(state)) {
    yield* put(listAdEvents());
    return;
  }
  yield* put(preloadAdBySlot(ADS_SHOP_AD_SLOT1));
  // The feed comes with the preload, before there are scores and a consent: its ads are chosen anew.
  if (getAds(state)[ADS_SHOP_AD_SLOT2]) yield* put(listAdBySlot(ADS_SHOP_AD_SLOT2));
}

function* syncPinKey(): Saga {
  if (yield* select(getNativePinFlowEnabled)) yield* call(doGenerateKeysAndSyncWithServer);
}

function* checkIdentity(): Saga {
  // A second check beside that of the card tab would use up the tries.
  if (yield* select(getCurrentWorkflow)) return;
  const hasJustSignedUp = (yield* select(getLastWorkflow)) === 'POST_REGISTER';
  yield* put(
    hasJustSignedUp ? { type: CLEAR_LAST_ID_CHECK_WORKFLOW } : startIdCheckWorkflow('POST_LOGIN'),
  );
}

function* fetchMembership(): Saga {
  yield* fetchWaitlist();
  if (yield* select(getMembershipEnabled)) yield* put(getMembershipStatus());
}

/** By the name that a failure is reported under. */
const steps: [string, Step][] = [
  ['TABS', showTabs],
  ['LAUNCH NOTIFICATION', handOverLaunchNotification],
  ['PROMO EVENTS', query(listPromoEvents())],
  [
    'ADS RELEVANCY SCORE',
    query({ type: FETCH_ADS_RELEVANCY_SCORE_REQUEST }, getAdsRelevancyScoreEnabled),
  ],
  ['SPONSORED SEARCH ADVERTISERS', query({ type: FETCH_SPONSORED_SEARCH_ADVERTISERS_REQUEST })],
  ['SUBSCRIPTION STATUS', query(fetchSubscriptionStatus())],
  ['RECOMMENDED STORES', query({ type: RECOMMENDED_SUP_STORES_REQUEST })],
  ['STOREFRONT LIST', query(fetchStorefrontIdList(), isFetchDataFromStorefrontManager)],
  ['PERSONALIZED ADS STATUS', fetchAdConsent],
  ['ADS', listAds],
  ['INBOX PREFERENCE', query(fetchConsumerInboxAction(), getInboxNotificationsEnabled)],
  ['APP KEY', syncPinKey],
  ['ID CHECK', checkIdentity],
  ['CREDIT CHECK CONSENT', askForCreditConsentAfterLogin],
  ['MEMBERSHIP', fetchMembership],
  ['MEMBERSHIP PAYMENT', doGoOnWithPayment],
  ['SERVICE CARD', prefetchLumoraCard],
  ['PRE-APPROVAL SUMMARY', query(preFetchPreApprovalSummaryFlow())],
  ['SINGLE-USE CARD', doTellOfKeptCard],
  ['CARBON OFFSET', doReportLeftCheckout],
];

/** The login is complete by now: a step that fails is reported, and the next one runs. */
export function* doPostAuthFinished(): Saga {
  for (const [name, step] of steps) {
    try {
      yield* call(step);
    } catch (error) {
      yield* put(preloadNonCriticalFailureAction(`${name} FAILED ${String(error)}`));
    }
  }
}
