/*
 * Defines the actions for listing orphaned refunds, finding candidate orders for one of them and
 * finalising the pair that was chosen. Each of these three calls has a request, a success and a
 * failure type, but only the requests have creators here. Separate actions cover the moves between
 * the steps and the reset of the flow. The fields of every type are declared once, in the shared
 * `ActionFields`.
 */
import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { RefundCandidateOrder, OrphanedRefundItem } from './types';

/**
 * These constants have no type annotation, so each keeps its own literal type. The computed keys
 * of `ActionFields` need that: annotated as `string`, they would no longer compile.
 */
export const GET_ORPHANED_REFUNDS_REQUEST = 'GET_ORPHANED_REFUNDS_REQUEST';
export const GET_ORPHANED_REFUNDS_SUCCESS = 'GET_ORPHANED_REFUNDS_SUCCESS';
export const GET_ORPHANED_REFUNDS_FAILURE = 'GET_ORPHANED_REFUNDS_FAILURE';

export const GET_ORPHANED_ORDERS_REQUEST = 'GET_ORPHANED_ORDERS_REQUEST';
export const GET_ORPHANED_ORDERS_SUCCESS = 'GET_ORPHANED_ORDERS_SUCCESS';
export const GET_ORPHANED_ORDERS_FAILURE = 'GET_ORPHANED_ORDERS_FAILURE';

export const FINALISE_ORPHANED_ORDERS_REQUEST = 'FINALISE_ORPHANED_ORDERS_REQUEST';
export const FINALISE_ORPHANED_ORDERS_SUCCESS = 'FINALISE_ORPHANED_ORDERS_SUCCESS';
export const FINALISE_ORPHANED_ORDERS_FAILURE = 'FINALISE_ORPHANED_ORDERS_FAILURE';

export const NAVIGATE_ORPHANED_REFUNDS = 'NAVIGATE_ORPHANED_REFUNDS';
export const NAVIGATE_ORPHANED_ORDERS = 'NAVIGATE_ORPHANED_ORDERS';
export const NAVIGATE_ORPHANED_RESULT = 'NAVIGATE_ORPHANED_RESULT';
export const RESET_FLOW_ORPHANED_REFUNDS = 'RESET_FLOW_ORPHANED_REFUNDS';

/**
 * Follows the type of the item's own id, so a change there carries through to the actions.
 */
type OfRefund = { refundId: OrphanedRefundItem['id'] };

/**
 * An interface declared again in a module augmentation merges with the existing one, so this adds
 * to the fields of other features instead of replacing them. A new action type needs its entry
 * here.
 */
declare module '#/core/state/actions' {
  interface ActionFields {
    [GET_ORPHANED_REFUNDS_REQUEST]: NoFields;
    [GET_ORPHANED_REFUNDS_SUCCESS]: Success<OrphanedRefundItem[]>;
    [GET_ORPHANED_REFUNDS_FAILURE]: Failure;
    [GET_ORPHANED_ORDERS_REQUEST]: OfRefund;
    /**
     * The refund's id comes back with the orders, and with a failure, so an answer can be told
     * apart from one for another refund.
     */
    [GET_ORPHANED_ORDERS_SUCCESS]: Success<RefundCandidateOrder[]> & OfRefund;
    [GET_ORPHANED_ORDERS_FAILURE]: Failure & OfRefund;
    [FINALISE_ORPHANED_ORDERS_REQUEST]: {
      orderTransactionId: RefundCandidateOrder['id'];
      orphanRefundId: OrphanedRefundItem['id'];
    };
    /**
     * Unlike the outcomes of the order search, these two don't say which order or refund they
     * concern.
     */
    [FINALISE_ORPHANED_ORDERS_SUCCESS]: Success;
    [FINALISE_ORPHANED_ORDERS_FAILURE]: Failure;
    [NAVIGATE_ORPHANED_REFUNDS]: NoFields;
    [NAVIGATE_ORPHANED_ORDERS]: { refund: OrphanedRefundItem };
    [NAVIGATE_ORPHANED_RESULT]: { schemeMerchantName: string };
    [RESET_FLOW_ORPHANED_REFUNDS]: NoFields;
  }
}

export const getOrphanedRefunds = () => action(GET_ORPHANED_REFUNDS_REQUEST);

export const getOrphanedOrders = (refundId: OrphanedRefundItem['id']) =>
  action(GET_ORPHANED_ORDERS_REQUEST, { refundId });

/**
 * The order comes first and the refund second. Where both ids have the same type, the compiler
 * won't notice a swap.
 */
export const finaliseOrphanedOrder = (
  orderTransactionId: RefundCandidateOrder['id'],
  orphanRefundId: OrphanedRefundItem['id'],
) => action(FINALISE_ORPHANED_ORDERS_REQUEST, { orderTransactionId, orphanRefundId });

export const navigateToOrphanedRefund = () => action(NAVIGATE_ORPHANED_REFUNDS);

/**
 * Takes the whole refund, whereas `getOrphanedOrders` takes only its id, so the next step has the
 * item without looking it up.
 */
export const navigateToOrphanedOrders = (refund: OrphanedRefundItem) =>
  action(NAVIGATE_ORPHANED_ORDERS, { refund });

export const navigateToOrphanedResult = (schemeMerchantName: string) =>
  action(NAVIGATE_ORPHANED_RESULT, { schemeMerchantName });

export const resetFlowOrphanedRefunds = () => action(RESET_FLOW_ORPHANED_REFUNDS);
