import { NavigationService } from '#/core/navigation/NavigationService';
import { LUMORA_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { put, select, takeLeading } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import {
  getOrderPaymentSchedules,
  listOwingPaymentSchedules,
} from '#/features/paying/orders/actions';
import { getCurrentOrderId } from '#/features/paying/orders/selectors';
import {
  FINALISE_ORDER_RETURN_FAILURE,
  FINALISE_ORDER_RETURN_REQUEST,
  FINALISE_ORDER_RETURN_SUCCESS,
  NAVIGATE_RETURN_RESULT,
  navigateToOrderReturnResult,
} from './actions';

/** The dates are loaded again after a failure too: the back-end may have moved one before its answer was lost. */
function* doFinaliseOrderReturn({
  orderReturnedId,
  orderReturned,
  returnDate,
  returnReason,
}: Action<typeof FINALISE_ORDER_RETURN_REQUEST>): Saga {
  // Read before the answer: a link may open another order meanwhile.
  const orderId = (yield* select(getCurrentOrderId)) ?? orderReturnedId;
  yield* request({
    type: LUMORA_REQUEST,
    apiFunction: apiEndpoints.doFinaliseOrderReturn,
    apiArgumentsArray: [{ orderReturnedId, orderReturned, returnDate, returnReason }],
    successType: FINALISE_ORDER_RETURN_SUCCESS,
    failureType: FINALISE_ORDER_RETURN_FAILURE,
    changes: 'orders',
  });
  yield* put(listOwingPaymentSchedules());
  const isCurrent = String(yield* select(getCurrentOrderId)) === String(orderId);
  // An order that the consumer has left must not become the current one again: no screen would clear it.
  yield* put({ ...getOrderPaymentSchedules(orderId), inBackground: !isCurrent });
  yield* put(navigateToOrderReturnResult(orderId));
}

const doNavigateToOrderReturnResult = ({ orderId }: Action<typeof NAVIGATE_RETURN_RESULT>) =>
  NavigationService.navigate('returnResult', { orderId });

export function* orderReturnRoot(): Saga {
  yield* takeLeading(FINALISE_ORDER_RETURN_REQUEST, untilSignOut(doFinaliseOrderReturn));
  yield* takeLeading(NAVIGATE_RETURN_RESULT, doNavigateToOrderReturnResult);
}
