import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens, watchLeaving } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { Action } from '#/core/state/actions';
import { put, select, takeLeading, takeLeadingOf } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import {
  getAmountDueSummary,
  getOrderPaymentSchedules,
  listOwingPaymentSchedules,
} from '#/features/paying/orders/actions';
import { forOrder } from '#/features/paying/orders/payment/flows/paymentScreens';
import { getCurrentOrderId } from '#/features/paying/orders/selectors';
import { tellOf } from '#/features/paying/orders/tellOf';
import type { OrderId } from '#/features/paying/orders/types';
import {
  FINALISE_ORDER_RETURN_FAILURE,
  FINALISE_ORDER_RETURN_REQUEST,
  FINALISE_ORDER_RETURN_SUCCESS,
  NAVIGATE_RETURN_RESULT,
  navigateToOrderReturnResult,
  resetOrderReturnRequest,
} from './actions';
import { getResultVariants } from './getResultVariants';

function* tellByToast(orderId: OrderId): Saga {
  for (const { outcome, titleId } of yield* select(getResultVariants)) {
    const content = yield* tellOf(orderId, t(titleId));
    yield* put(showToast({ content, type: outcome === 'failed' ? 'FAILURE' : 'SUCCESS' }));
  }
  yield* put(resetOrderReturnRequest());
}

const returning = forOrder('returnOrder', 'returnByMail', 'returnDetails');

/** The dates are loaded again after a failure too: the back-end may have moved one before its answer was lost. */
function* doFinaliseOrderReturn({
  orderReturnedId,
  orderReturned,
  returnDate,
  returnReason,
}: Action<typeof FINALISE_ORDER_RETURN_REQUEST>): Saga {
  const hasLeft = watchLeaving();
  // Read before the answer: a link may open another order meanwhile.
  const orderId = (yield* select(getCurrentOrderId)) ?? orderReturnedId;
  const outcome = yield* request({
    apiFunction: apiEndpoints.doFinaliseOrderReturn,
    apiArgumentsArray: [{ orderReturnedId, orderReturned, returnDate, returnReason }],
    successType: FINALISE_ORDER_RETURN_SUCCESS,
    failureType: FINALISE_ORDER_RETURN_FAILURE,
    changes: 'orders',
  });
  yield* put(listOwingPaymentSchedules());
  yield* put(getAmountDueSummary());
  const isCurrent = String(yield* select(getCurrentOrderId)) === String(orderId);
  // An order that the consumer has left must not become the current one again: no screen would clear it.
  yield* put({ ...getOrderPaymentSchedules(orderId), inBackground: !isCurrent });
  if (hasLeft()) yield* tellByToast(orderId);
  else yield* put(navigateToOrderReturnResult(orderId));
  if (outcome.type === FINALISE_ORDER_RETURN_SUCCESS) closeScreens(returning(orderReturnedId));
}

const doNavigateToOrderReturnResult = ({ orderId }: Action<typeof NAVIGATE_RETURN_RESULT>) =>
  NavigationService.navigate('returnResult', { orderId });

export function* orderReturnRoot(): Saga {
  yield* takeLeadingOf(
    FINALISE_ORDER_RETURN_REQUEST,
    ({ orderReturnedId }) => orderReturnedId,
    untilSignOut(doFinaliseOrderReturn),
  );
  yield* takeLeading(NAVIGATE_RETURN_RESULT, doNavigateToOrderReturnResult);
}
