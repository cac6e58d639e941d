import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { OrderId } from '#/features/paying/orders/types';
import type { ReturnReason } from './constants';
import type { ReturnAnswer, ReturnNotice } from './types';

export const FINALISE_ORDER_RETURN_REQUEST = 'FINALISE_ORDER_RETURN_REQUEST';
export const FINALISE_ORDER_RETURN_SUCCESS = 'FINALISE_ORDER_RETURN_SUCCESS';
export const FINALISE_ORDER_RETURN_FAILURE = 'FINALISE_ORDER_RETURN_FAILURE';
export const RESET_ORDER_RETURN_REQUEST = 'RESET_ORDER_RETURN_REQUEST';
export const NAVIGATE_RETURN_RESULT = 'NAVIGATE_RETURN_RESULT';

declare module '#/core/state/actions' {
  interface ActionFields {
    [FINALISE_ORDER_RETURN_REQUEST]: ReturnNotice;
    [FINALISE_ORDER_RETURN_SUCCESS]: Success<ReturnAnswer | null>;
    [FINALISE_ORDER_RETURN_FAILURE]: Failure;
    [RESET_ORDER_RETURN_REQUEST]: NoFields;
    [NAVIGATE_RETURN_RESULT]: { orderId: OrderId };
  }
}

export const finaliseOrderReturn = (
  orderReturnedId: string,
  orderReturned: boolean,
  returnDate: string,
  returnReason: ReturnReason,
) =>
  action(FINALISE_ORDER_RETURN_REQUEST, {
    orderReturnedId,
    orderReturned,
    returnDate,
    returnReason,
  });

export const resetOrderReturnRequest = () => action(RESET_ORDER_RETURN_REQUEST);

export const navigateToOrderReturnResult = (orderId: OrderId) =>
  action(NAVIGATE_RETURN_RESULT, { orderId });
