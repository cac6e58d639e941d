import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { asApiError } from '#/core/errors/asApiError';
import { readMark, removeMark, writeMark } from '#/core/helpers/marks';
import { NavigationService } from '#/core/navigation/NavigationService';
import { isOnShow, watchLeaving } from '#/core/navigation/presence';
import { MOBILE_API_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { call, delay, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getConsumerId } from '#/features/account/consumer/selectors';
import { leaveToShop } from '#/features/comingIn/idv/leaveToShop';
import { getIsLumoraCardAdded } from '#/features/inStore/lumoraCard/selectors';
import * as actions from '../actions';
import { MEMBERSHIP_BILLING_STATUS, MEMBERSHIP_STATUS } from '../constants';
import { getIsMembershipPendingConfirmation } from '../selectors';
import { unexpectedErrorToast } from './failureToasts';
import { doMembershipPaymentApproved, doMembershipPaymentDeclined } from './paymentNotices';
import { hasBecome } from './status';

const MAX_TRIES = 15;
const TIME_BETWEEN_TRIES = 2000;

/** Any other failure tells nothing of the payment: who hears that it was declined pays again. */
const UNKNOWN_PAYMENT = [400, 404];
const NO_ANSWER = 'NO_ANSWER';

/** Who has gone on to something else hears of it as from a message. */
function* leadOn(isPaid: boolean, hasLeft: boolean): Saga {
  if (!hasLeft)
    NavigationService.navigate(isPaid ? 'membershipConfirmation' : 'membershipBillingError');
  else yield* isPaid ? doMembershipPaymentApproved() : doMembershipPaymentDeclined();
}

/** Joins without the billing page, where a flag allows it. */
export function* doPostMembershipStatus({
  statusRequest,
}: Action<typeof actions.POST_MEMBERSHIP_STATUS_REQUEST>): Saga {
  const hasLeft = watchLeaving();
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doPostMembershipStatus,
    apiArgumentsArray: [statusRequest.original_transaction_id],
    successType: actions.POST_MEMBERSHIP_STATUS_SUCCESS,
    failureType: actions.POST_MEMBERSHIP_STATUS_FAILURE,
    changes: 'membership',
  });
  if (
    outcome.type === actions.POST_MEMBERSHIP_STATUS_SUCCESS ||
    (yield* hasBecome(MEMBERSHIP_STATUS.ACTIVE_PENDING_CONFIRMATION))
  ) {
    yield* leadOn(true, hasLeft());
  } else {
    yield* put(unexpectedErrorToast());
  }
}

export function* doGetMembershipBillingCheckoutUrl(): Saga {
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doGetMembershipBillingCheckoutUrl,
    successType: actions.GET_MEMBERSHIP_BILLING_CHECKOUT_URL_SUCCESS,
    failureType: actions.GET_MEMBERSHIP_BILLING_CHECKOUT_URL_FAILURE,
  });
  if (outcome.type === actions.GET_MEMBERSHIP_BILLING_CHECKOUT_URL_FAILURE)
    yield* put(unexpectedErrorToast());
}

function* readBillingStatus(referenceId: string): Saga<string | null | undefined> {
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doGetMembershipBillingStatus,
    apiArgumentsArray: [referenceId],
    successType: actions.GET_MEMBERSHIP_BILLING_STATUS_SUCCESS,
    failureType: actions.GET_MEMBERSHIP_BILLING_STATUS_FAILURE,
  });
  if (outcome.type === actions.GET_MEMBERSHIP_BILLING_STATUS_SUCCESS) return outcome.data?.status;
  return UNKNOWN_PAYMENT.includes(asApiError(outcome.error).error ?? 0)
    ? MEMBERSHIP_BILLING_STATUS.FAILED
    : NO_ANSWER;
}

/** The payment whose outcome isn't known yet. Followed by the consumer's id. */
const PAYMENT_UNDER_WAY = '@Lumora:membershipPaymentUnderWay';

function* getPaymentMark(): Saga<string> {
  return PAYMENT_UNDER_WAY + (yield* select(getConsumerId));
}

/** After a start: the phone may have ended the app before the outcome was known, and a second fee would be paid. */
export function* doGoOnWithPayment(): Saga {
  const referenceId = yield* call(readMark, yield* getPaymentMark());
  if (referenceId) NavigationService.navigate('membershipBillingStatus', { referenceId });
}

/** Asks for the payment's outcome until there is one, for half a minute. */
export function* doGetMembershipBillingStatus({
  referenceId,
}: Action<typeof actions.GET_MEMBERSHIP_BILLING_STATUS_REQUEST>): Saga {
  const mark = yield* getPaymentMark();
  yield* call(writeMark, mark, referenceId);
  for (let tries = 0; tries < MAX_TRIES; tries += 1) {
    const status = yield* readBillingStatus(referenceId);
    const isPaid = status === MEMBERSHIP_BILLING_STATUS.SUCCESS;
    if (isPaid || status === MEMBERSHIP_BILLING_STATUS.FAILED) {
      yield* call(removeMark, mark);
      yield* leadOn(isPaid, !isOnShow('membershipBillingStatus'));
      return;
    }
    if (status === NO_ANSWER) break;
    yield* delay(TIME_BETWEEN_TRIES);
  }
  const notice = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doNotifyMembershipSignupBillingTimeout,
    successType: actions.NOTIFY_MEMBERSHIP_SIGNUP_BILLING_TIMEOUT_SUCCESS,
    failureType: actions.NOTIFY_MEMBERSHIP_SIGNUP_BILLING_TIMEOUT_FAILURE,
    changes: 'membership',
  });
  // From now on the back-end tells the outcome by a message.
  if (notice.type === actions.NOTIFY_MEMBERSHIP_SIGNUP_BILLING_TIMEOUT_SUCCESS) {
    yield* call(removeMark, mark);
  }
  const hasLeft = !isOnShow('membershipBillingStatus');
  if (yield* select(getIsMembershipPendingConfirmation)) yield* leadOn(true, hasLeft);
  else if (!hasLeft) NavigationService.navigate('membershipBillingTimeout');
}

/** Nothing else leads away from it, and "later" may be tomorrow. */
const leaveConfirmation = () => {
  if (isOnShow('membershipConfirmation')) leaveToShop();
};

export function* doConfirmMembership(): Saga {
  const hasLeft = watchLeaving();
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doConfirmMembership,
    successType: actions.CONFIRM_MEMBERSHIP_SUCCESS,
    failureType: actions.CONFIRM_MEMBERSHIP_FAILURE,
    changes: 'membership',
  });
  if (
    outcome.type === actions.CONFIRM_MEMBERSHIP_SUCCESS ||
    (yield* hasBecome(MEMBERSHIP_STATUS.ACTIVE))
  ) {
    amplitudeClient.logEvent(analyticsEventNames.MEMBERSHIP_JOIN_SUCCESS);
    yield* call(removeMark, yield* getPaymentMark());
    yield* put(actions.getMembershipStatus());
    if (hasLeft()) return;
    const isCardAdded = yield* select(getIsLumoraCardAdded);
    NavigationService.navigate(isCardAdded ? 'membershipCardUpgrade' : 'lumoraCardAddToWallet');
  } else {
    amplitudeClient.logEvent(analyticsEventNames.MEMBERSHIP_JOIN_FAIL);
    yield* put(unexpectedErrorToast(leaveConfirmation));
  }
}
