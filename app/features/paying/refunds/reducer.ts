/*
 * Holds the refunds waiting for a match, the candidate orders of the last look-up, and how that
 * look-up stands. Look-up answers carry the refund's id and count only if it is still the one
 * asked about last.
 */
import type { AppAction } from '#/core/state/actions';
import {
  FINALISE_ORPHANED_ORDERS_FAILURE,
  FINALISE_ORPHANED_ORDERS_SUCCESS,
  GET_ORPHANED_ORDERS_FAILURE,
  GET_ORPHANED_ORDERS_REQUEST,
  GET_ORPHANED_ORDERS_SUCCESS,
  GET_ORPHANED_REFUNDS_FAILURE,
  GET_ORPHANED_REFUNDS_SUCCESS,
  RESET_FLOW_ORPHANED_REFUNDS,
} from './actions';
import type { OrphanedRefund, RefundsState } from './types';

/**
 * A null `lookUp` means that no candidates have been asked for yet.
 */
const initialState: RefundsState = {
  orphaned: { refunds: [], orders: [], error: false, finalised: false },
  lookUp: null,
};

/**
 * Merges into `orphaned` and leaves `lookUp` as it is.
 */
const changed = (state: RefundsState, changes: Partial<OrphanedRefund>) => ({
  ...state,
  orphaned: { ...state.orphaned, ...changes },
});

export const refunds = (
  state: RefundsState | undefined = initialState,
  action: AppAction,
): RefundsState => {
  switch (action.type) {
    case GET_ORPHANED_REFUNDS_SUCCESS:
      // An answer without data counts as an empty list, so selectors can read `length` freely.
      return changed(state, { refunds: action.data ?? [] });
    case GET_ORPHANED_ORDERS_REQUEST:
      return { ...state, lookUp: { refundId: action.refundId, status: 'loading' } };
    case GET_ORPHANED_ORDERS_SUCCESS:
      // Drops late answers. If refund 7 is looked up and then refund 9, `lookUp.refundId` is 9 and
      // the answer for 7 changes nothing.
      if (action.refundId !== state.lookUp?.refundId) return state;
      return {
        ...changed(state, { orders: action.data ?? [] }),
        lookUp: { ...state.lookUp, status: 'loaded' },
      };
    case GET_ORPHANED_ORDERS_FAILURE:
      if (action.refundId !== state.lookUp?.refundId) return state;
      // The earlier candidates stay in `orders`; the 'failed' status is what keeps the screen from
      // showing them.
      return { ...changed(state, { error: true }), lookUp: { ...state.lookUp, status: 'failed' } };
    case FINALISE_ORPHANED_ORDERS_SUCCESS:
      return changed(state, { finalised: true });
    case GET_ORPHANED_REFUNDS_FAILURE:
    case FINALISE_ORPHANED_ORDERS_FAILURE:
      return changed(state, { error: true });
    case RESET_FLOW_ORPHANED_REFUNDS:
      // Clears the marks but keeps the lists, which the flow is about to use.
      return changed(state, { error: false, finalised: false });
    default:
      return state;
  }
};
