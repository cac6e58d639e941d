/*
 * Runs the requests and navigation of the refund flow in answer to dispatched actions. A flow
 * picks a refund, looks up its candidate orders, sends the match and shows the result; navigation
 * doesn't wait for the requests. After a successful match it reloads the data that the match has
 * made stale.
 */
import { getOrphanedRefundEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { ask, put, select, takeEvery, takeLeading } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { notificationActions } from '#/features/account/notices/pushTypes';
import {
  getAmountDueSummary,
  getOrder,
  listOwingPaymentSchedules,
} from '#/features/paying/orders/actions';
import { reloadTabs } from '#/features/paying/orders/loading/afterPurchase';
import * as actions from './actions';
import { getHasSingleRefund, getOrphanedRefunds } from './selectors';

function* doGetOrphanedRefunds(): Saga {
  // With the flag off the action ends here with neither success nor failure, so nothing may wait
  // for its answer.
  if (!(yield* select(getOrphanedRefundEnabled))) return;
  yield* request({
    apiFunction: apiEndpoints.doGetOrphanedRefundsRequest,
    successType: actions.GET_ORPHANED_REFUNDS_SUCCESS,
    failureType: actions.GET_ORPHANED_REFUNDS_FAILURE,
    reads: 'orders',
  });
}

function* doGetOrphanedOrders({
  refundId,
}: Action<typeof actions.GET_ORPHANED_ORDERS_REQUEST>): Saga {
  // The id is sent back with success and failure alike, because the reducer uses it to tell a late
  // answer from the current one.
  yield* request({
    apiFunction: apiEndpoints.doGetOrphanedOrdersRequest,
    apiArgumentsArray: [{ refundId }],
    successType: actions.GET_ORPHANED_ORDERS_SUCCESS,
    failureType: actions.GET_ORPHANED_ORDERS_FAILURE,
    successArgs: { refundId },
    failureArgs: { refundId },
  });
}

function* doFinaliseOrphanedOrders({
  orderTransactionId,
  orphanRefundId,
}: Action<typeof actions.FINALISE_ORPHANED_ORDERS_REQUEST>): Saga {
  // `readBack` settles a match whose answer was lost: it loads the refund list again and checks
  // whether this refund has gone. If 5 was matched out of 4, 5 and 6, the new list holds 4 and 6,
  // and the match counts as made.
  const outcome = yield* request({
    apiFunction: apiEndpoints.doFinaliseOrphanedOrdersRequest,
    apiArgumentsArray: [{ orderTransactionId, orphanRefundId }],
    successType: actions.FINALISE_ORPHANED_ORDERS_SUCCESS,
    failureType: actions.FINALISE_ORPHANED_ORDERS_FAILURE,
    changes: 'orders',
    readBack: {
      load: () => ask(actions.getOrphanedRefunds(), actions.GET_ORPHANED_REFUNDS_SUCCESS),
      // A refund that is matched is listed no more.
      find: state => !getOrphanedRefunds(state).some(({ id }) => id === orphanRefundId),
    },
  });
  // A failed match changed nothing, so there is nothing to reload.
  if (outcome.type === actions.FINALISE_ORPHANED_ORDERS_FAILURE) return;
  yield* reloadTabs();
  // Takes the matched refund off the held list, which also hides the toast if it was the last one.
  yield* put(actions.getOrphanedRefunds());
  // The refund has lowered what is owed, and the lists under the flow offer to pay the old amounts.
  yield* put(getOrder(orderTransactionId));
  yield* put(listOwingPaymentSchedules());
  yield* put(getAmountDueSummary());
}

function* doNavigateToOrphanedRefund(): Saga {
  // Decides on the list held at this moment. None or several lead to the picker; exactly one skips
  // it, and then `refund` is sure to be defined.
  const isSingle = yield* select(getHasSingleRefund);
  const [refund] = yield* select(getOrphanedRefunds);
  yield* put(actions.resetFlowOrphanedRefunds());
  if (isSingle) yield* put(actions.navigateToOrphanedOrders(refund));
  else NavigationService.navigate('refundsOrphanRefund');
}

/**
 * Passes the whole refund, so the screen still has it after a reload drops it from the list.
 */
const doNavigateToOrphanedOrders = ({ refund }: Action<typeof actions.NAVIGATE_ORPHANED_ORDERS>) =>
  NavigationService.navigate('refundsOrphanOrder', { refund });

/** The result takes the place of the flow's screens, so that going back leads to where the flow began. */
const doNavigateToOrphanedResult = ({
  schemeMerchantName,
}: Action<typeof actions.NAVIGATE_ORPHANED_RESULT>) => {
  // Names both screens, though after a single refund just the order screen is open.
  closeScreens('refundsOrphanRefund', 'refundsOrphanOrder');
  NavigationService.navigate('refundsOrphanResult', { orderName: schemeMerchantName });
};

/**
 * Doesn't wait for the list. If none is held yet the picker opens first and fills when the answer
 * comes.
 */
function* doRefundPending(): Saga {
  yield* put(actions.getOrphanedRefunds());
  yield* put(actions.navigateToOrphanedRefund());
}

/**
 * Reads use `takeEvery`, so a look-up for a new refund isn't held up by an older one. The match
 * uses `takeLeading`: a second one sent while the first is still being handled, reloads included,
 * is dropped.
 */
export function* refundsRoot(): Saga {
  yield* takeEvery(actions.GET_ORPHANED_REFUNDS_REQUEST, doGetOrphanedRefunds);
  yield* takeEvery(actions.GET_ORPHANED_ORDERS_REQUEST, doGetOrphanedOrders);
  yield* takeLeading(actions.FINALISE_ORPHANED_ORDERS_REQUEST, doFinaliseOrphanedOrders);
  yield* takeLeading(actions.NAVIGATE_ORPHANED_REFUNDS, doNavigateToOrphanedRefund);
  yield* takeLeading(actions.NAVIGATE_ORPHANED_ORDERS, doNavigateToOrphanedOrders);
  yield* takeLeading(actions.NAVIGATE_ORPHANED_RESULT, doNavigateToOrphanedResult);
  yield* takeLeading(notificationActions.REFUND_PENDING, doRefundPending);
}
