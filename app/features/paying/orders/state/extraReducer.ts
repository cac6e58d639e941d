import type { AppAction } from '#/core/state/actions';
import type { OrderId, OrderSliceState } from '../types';
import type { Changes } from './changes';
import * as types from './extraActions';

const holdsDocsOf = (state: OrderSliceState, orderId: OrderId) =>
  state.ppaDocsOrderId === String(orderId);

export const reduceExtras = (state: OrderSliceState, action: AppAction): Changes => {
  switch (action.type) {
    case types.ORDER_DISPUTE_DETAILS_SUCCESS:
      return {
        disputeDetails: {
          ...state.disputeDetails,
          [action.orderId]: action.data?.disputeEntities?.[0],
        },
      };

    // One order's loan agreement must never be listed under another.
    case types.GET_ORDER_PPA_DOC_IDS_REQUEST:
      return holdsDocsOf(state, action.orderId)
        ? undefined
        : { ppaDocs: [], ppaDocsOrderId: String(action.orderId) };
    case types.GET_ORDER_PPA_DOC_IDS_SUCCESS:
      return holdsDocsOf(state, action.orderId)
        ? { ppaDocs: action.data?.ppaDocs ?? [] }
        : undefined;
    case types.GET_RENDERED_PPA_SUCCESS:
      return { renderedPpa: action.data };
    case types.CLEAR_RENDERED_PPA:
      return { renderedPpa: null };

    case types.GET_STORE_BY_MERCHANT_ID_REQUEST:
      return { isFetchingLogo: true, selectedStoreDetails: null };
    case types.GET_STORE_BY_MERCHANT_ID_SUCCESS:
      return { isFetchingLogo: false, selectedStoreDetails: { ...action.data?.data } };
    case types.GET_STORE_BY_MERCHANT_ID_FAILURE:
      return { isFetchingLogo: false, selectedStoreDetails: null };
    case types.RESET_SELECTED_STORE_DATA:
      return { selectedStoreDetails: null };
    default:
      return undefined;
  }
};
