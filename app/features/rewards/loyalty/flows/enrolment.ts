import { getPromoWalletEnabled } from '#/core/featureFlags/selectors';
import { MOBILE_API_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { ask, call, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { fetchConsumerPromoWallet } from '#/features/account/consumer/actions';
import * as actions from '../actions';
import { getIsEnrolled, getLoyaltyV2FeaturedOffersEnabled } from '../selectors';

/** The first time brings points and a promotion. */
function* loadWelcome(): Saga {
  yield* put(actions.getLoyaltyStatus());
  if (yield* select(getPromoWalletEnabled)) yield* put(fetchConsumerPromoWallet());
}

/** Tells whether the consumer has joined or left as asked. */
function* changeEnrollment(isEnrolled: boolean): Saga<boolean> {
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doChangeEnrollmentRequest,
    apiArgumentsArray: [isEnrolled],
    successType: actions.CHANGE_ENROLLMENT_SUCCESS,
    failureType: actions.CHANGE_ENROLLMENT_FAILURE,
    changes: 'loyalty',
  });
  if (outcome.type === actions.CHANGE_ENROLLMENT_SUCCESS) {
    yield* call(loadWelcome);
    return true;
  }

  // The change may have been taken, and its answer lost.
  const status = yield* ask(actions.getLoyaltyStatus(), [
    actions.GET_LOYALTY_STATUS_SUCCESS,
    actions.GET_LOYALTY_STATUS_FAILURE,
  ]);
  if (status.type === actions.GET_LOYALTY_STATUS_FAILURE) return false;
  if ((yield* select(getIsEnrolled)) === isEnrolled) return true;
  yield* put(outcome);
  return false;
}

export function* doChangeEnrollment({
  optIn,
}: Action<typeof actions.CHANGE_ENROLLMENT_REQUEST>): Saga {
  const hasChanged = yield* call(changeEnrollment, optIn);
  if (hasChanged && (yield* select(getLoyaltyV2FeaturedOffersEnabled))) {
    yield* put(actions.getOffers(true));
  }
}

export function* doEnrollAndActivateOffers({
  offerIds,
}: Action<typeof actions.ENROLL_AND_ACTIVATE_OFFERS>): Saga {
  const hasJoined = yield* call(changeEnrollment, true);
  if (hasJoined) yield* put(actions.activateOffers(offerIds));
}
