import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { isOnShow, watchLeaving } from '#/core/navigation/presence';
import { MOBILE_API_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { updateShowRenewToast } from '#/features/inStore/lumoraCard/actions';
import * as actions from '../actions';
import { MEMBERSHIP_STATUS } from '../constants';
import { notProcessedToast, unexpectedErrorToast } from './failureToasts';
import { hasBecome } from './status';

const cancelledToast = () =>
  showToast({ type: 'SUCCESS', content: t('membership.cancellation.success') });

export function* doCancelMembership(): Saga {
  const hasLeft = watchLeaving();
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doCancelMembership,
    successType: actions.CANCEL_MEMBERSHIP_SUCCESS,
    failureType: actions.CANCEL_MEMBERSHIP_FAILURE,
    changes: 'membership',
  });
  const isCancelled = outcome.type === actions.CANCEL_MEMBERSHIP_SUCCESS;
  if (!isCancelled && !(yield* hasBecome(MEMBERSHIP_STATUS.PENDING_CANCELLATION))) {
    yield* put(unexpectedErrorToast());
    return;
  }
  if (hasLeft()) yield* put(cancelledToast());
  else NavigationService.navigate('membershipCancelled');
  // The answer lacks the date on which Australians may join again.
  if (isCancelled) yield* put(actions.getMembershipStatus());
}

/** Ends it at once: for testers. */
export function* doByPassCancelMembership(): Saga {
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doByPassCancelMembership,
    successType: actions.BYPASS_CANCEL_MEMBERSHIP_SUCCESS,
    failureType: actions.BYPASS_CANCEL_MEMBERSHIP_FAILURE,
    changes: 'membership',
  });
  yield* put(
    outcome.type === actions.BYPASS_CANCEL_MEMBERSHIP_SUCCESS
      ? cancelledToast()
      : unexpectedErrorToast(),
  );
}

/** Before the last paid day is over. */
export function* doResumeMembership(): Saga {
  const hasLeft = watchLeaving();
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doResumeMembership,
    successType: actions.RESUME_MEMBERSHIP_SUCCESS,
    failureType: actions.RESUME_MEMBERSHIP_FAILURE,
    changes: 'membership',
  });
  if (
    outcome.type === actions.RESUME_MEMBERSHIP_FAILURE &&
    !(yield* hasBecome(MEMBERSHIP_STATUS.ACTIVE))
  ) {
    yield* put(notProcessedToast());
    return;
  }
  // The answer lacks the next date and the price.
  yield* put(actions.getMembershipStatus());
  yield* put(updateShowRenewToast(true));
  if (!hasLeft() && !isOnShow('lumoraCardInStore'))
    NavigationService.navigate('walletTab', { screen: 'lumoraCardInStore' });
}

/** Gives the fee back to a member whose card could not be added to the wallet. */
export function* doRefundMembership(): Saga {
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doRefundMembership,
    successType: actions.REFUND_MEMBERSHIP_SUCCESS,
    failureType: actions.REFUND_MEMBERSHIP_FAILURE,
    changes: 'membership',
  });
  const refunded =
    outcome.type === actions.REFUND_MEMBERSHIP_SUCCESS ||
    (yield* hasBecome(MEMBERSHIP_STATUS.REFUNDED));
  // The answer lacks the plans, which a new sign-up needs.
  if (refunded) yield* put(actions.getMembershipStatus());
  amplitudeClient.logEvent(
    refunded
      ? analyticsEventNames.MEMBERSHIP_REFUND_SUCCESS
      : analyticsEventNames.MEMBERSHIP_REFUND_FAIL,
  );
  // Wherever the consumer is: nothing else tells whether the fee comes back, or has to be asked for.
  NavigationService.navigate('lumoraCardAddCardForMembershipError', { refunded });
}
