import { getMembershipWaitlistEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { isOnShow } from '#/core/navigation/presence';
import { MOBILE_API_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { ask, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import * as actions from '../actions';
import { MEMBERSHIP_STATUS } from '../constants';
import { getMembershipStatus } from '../selectors';

export function* doGetMembershipWaitlistStatus(): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doGetMembershipWaitlistStatus,
    successType: actions.GET_MEMBERSHIP_WAITLIST_STATUS_SUCCESS,
    failureType: actions.GET_MEMBERSHIP_WAITLIST_STATUS_FAILURE,
  });
}

/** Where the membership isn't for everybody, its waitlist tells who has it. */
export function* fetchWaitlist(): Saga {
  if (yield* select(getMembershipWaitlistEnabled))
    yield* ask(actions.getMembershipWaitlistStatus(), [
      actions.GET_MEMBERSHIP_WAITLIST_STATUS_SUCCESS,
      actions.GET_MEMBERSHIP_WAITLIST_STATUS_FAILURE,
    ]);
}

export function* doGetMembershipStatus(): Saga {
  const wasKnown = yield* select(getMembershipStatus);
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doGetMembershipStatus,
    successType: actions.GET_MEMBERSHIP_STATUS_SUCCESS,
    failureType: actions.GET_MEMBERSHIP_STATUS_FAILURE,
    reads: 'membership',
  });
  // The link that started the app would have led there, had it known.
  // It has to happen before the sign-up is drawn anew: that leads to the shop.
  const isRefused = (yield* select(getMembershipStatus)) === MEMBERSHIP_STATUS.INELIGIBLE;
  if (isRefused && !wasKnown && isOnShow('membershipSignUpScreen'))
    NavigationService.navigateReplace({
      routeName: 'membershipIneligibleScreen',
      params: undefined,
    });
}

/**
 * After a failure: a change whose answer was lost may have been made all the same. Screens show the status request
 * as loading, because a second tap is still ignored.
 */
export function* hasBecome(
  status: (typeof MEMBERSHIP_STATUS)[keyof typeof MEMBERSHIP_STATUS],
): Saga<boolean> {
  yield* ask(actions.getMembershipStatus(), [
    actions.GET_MEMBERSHIP_STATUS_SUCCESS,
    actions.GET_MEMBERSHIP_STATUS_FAILURE,
  ]);
  return (yield* select(getMembershipStatus)) === status;
}
