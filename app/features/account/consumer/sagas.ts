import type { Action } from '#/core/state/actions';
import { takeEvery, takeLatest, takeLeading } from '#/core/state/effects';
import { inTurn } from '#/core/state/inTurn';
import type { Saga } from '#/core/state/types';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import { COMPLETE_CARD_ADD_SUCCESS } from '#/features/paying/cards/actions';
import * as actions from './actions';
import * as contact from './contact/sagas';
import * as deactivation from './deactivation/sagas';
import * as delivery from './deliverySagas';
import { doConsumerFetch } from './doConsumerFetch';
import * as preferences from './preferenceSagas';
import * as profile from './profile/updateSagas';
import { rememberEmail } from './rememberEmail';
import * as sessions from './sessionSagas';
import * as tags from './tagSagas';

function* doConsumerDataUpdate({
  data: { email },
}: Action<typeof actions.FETCH_CONSUMER_SUCCESS>): Saga {
  yield* rememberEmail(email);
}

export function* consumerRoot(): Saga {
  yield* takeLatest(actions.GET_CONSUMER_TAGS, tags.doGetConsumerTags);
  yield* takeLatest(actions.CREATE_CONSUMER_TAG, tags.doCreateConsumerTag);
  yield* takeLatest(actions.UPDATE_CONSUMER_TAG, tags.doUpdateConsumerTag);
  yield* takeLatest(actions.REACTIVATE_CONSUMER_REQUEST, deactivation.doReactivateConsumerRequest);
  yield* takeLatest(actions.DEACTIVATE_CONSUMER_REQUEST, deactivation.doDeactivateConsumerRequest);
  yield* takeLatest(
    actions.DEACTIVATE_CONSUMER_ELIGIBILITY_REQUEST,
    deactivation.doDeactivateConsumerEligibilityRequest,
  );
  yield* takeLatest(actions.UPDATE_PROFILE_REQUEST, untilSignOut(profile.doConsumerProfileUpdate));
  yield* takeLatest(
    actions.UPDATE_CONSUMER_ADDRESS_REQUEST,
    untilSignOut(profile.doConsumerAddressUpdate),
  );
  yield* takeLatest(
    actions.VERIFY_CONSUMER_ADDRESS_REQUEST,
    untilSignOut(profile.doConsumerAddressVerify),
  );
  yield* takeLatest(
    actions.FETCH_CONSUMER_DELIVERY_ADDRESSES,
    delivery.doConsumerDeliveryAddressesFetch,
  );
  // A second tap would save the address twice.
  yield* takeLeading(
    actions.CREATE_CONSUMER_DELIVERY_ADDRESS,
    untilSignOut(delivery.doConsumerDeliveryAddressesCreate),
  );
  // Each change that was accepted loads the list again, also when a later one fails.
  yield* takeEvery(
    actions.UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED,
    delivery.doConsumerDeliveryAddressPreferredUpdate,
  );
  yield* takeEvery(
    actions.DELETE_CONSUMER_DELIVERY_ADDRESS,
    delivery.doConsumerDeliveryAddressesDelete,
  );
  yield* takeLatest(actions.START_UPDATE_EMAIL_REQUEST, contact.doConsumerEmailUpdateStart);
  yield* takeLatest(actions.START_UPDATE_MOBILE_REQUEST, contact.doConsumerMobileUpdateStart);
  yield* takeLatest(
    actions.VERIFICATION_STEP_REQUEST,
    untilSignOut(contact.doConsumerVerificationStep),
  );
  yield* takeLatest(actions.RESEND_VERIFICATION_CODE, untilSignOut(contact.doVerifyResend));
  yield* takeLatest([actions.FETCH_CONSUMER_REQUEST, COMPLETE_CARD_ADD_SUCCESS], doConsumerFetch);
  yield* takeLatest(
    actions.TOGGLE_SUBSCRIPTION_REQUEST,
    untilSignOut(preferences.doConsumerToggleSubscription),
  );
  yield* takeLatest(
    actions.TOGGLE_SUBSCRIPTION_FAILURE,
    untilSignOut(preferences.doReadBackSubscription),
  );
  yield* takeLatest(
    actions.FETCH_SUBSCRIPTION_STATUS_REQUEST,
    preferences.doConsumerFetchSubscriptionStatus,
  );
  // Each sends both channels: the last one has to come last.
  yield* takeEvery(
    actions.TOGGLE_SUBSCRIPTION_REQUEST_EMAIL_NEW,
    untilSignOut(move =>
      inTurn('channels', preferences.doConsumerToggleSubscriptionEmailNew(move)),
    ),
  );
  yield* takeEvery(
    actions.TOGGLE_SUBSCRIPTION_REQUEST_PUSH_NEW,
    untilSignOut(move => inTurn('channels', preferences.doConsumerToggleSubscriptionPushNew(move))),
  );
  yield* takeLatest(actions.FETCH_CONSUMER_SUCCESS, doConsumerDataUpdate);
  yield* takeLatest(actions.FETCH_CONSUMER_SESSIONS_REQUEST, sessions.doConsumerSessionsFetch);
  yield* takeLatest(actions.LOG_OUT_CONSUMER_SESSIONS_REQUEST, sessions.doLogoutSessionRequest);
  yield* takeLatest(actions.LOG_OUT_CONSUMER_SESSIONS_SUCCESS, sessions.doRefreshSessions);
  yield* takeLatest(
    actions.FETCH_CONSUMER_PERSONALIZED_ADS,
    preferences.doConsumerFetchPersonalizedAdsStatus,
  );
  yield* takeLatest(actions.FETCH_CONSUMER_INBOX_TOGGLE, preferences.doConsumerFetchInboxToggle);
  yield* takeLatest(actions.UPDATE_CONSUMER_INBOX_TOGGLE, preferences.doConsumerUpdateInboxToggle);
  yield* takeLatest(
    actions.UPDATE_CONSUMER_PERSONALIZED_ADS,
    preferences.doConsumerUpdatePersonalizedAds,
  );
}
