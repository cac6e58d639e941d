import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { DisputeAnswer, MerchantStore, PpaDoc, RenderedPpa } from '../answers';
import type { OrderId } from '../types';

export const ORDER_DISPUTE_DETAILS_REQUEST = 'ORDER_DISPUTE_DETAILS_REQUEST';
export const ORDER_DISPUTE_DETAILS_SUCCESS = 'ORDER_DISPUTE_DETAILS_SUCCESS';
export const ORDER_DISPUTE_DETAILS_FAILURE = 'ORDER_DISPUTE_DETAILS_FAILURE';

export const GET_ORDER_PPA_DOC_IDS_REQUEST = 'GET_ORDER_PPA_DOC_IDS_REQUEST';
export const GET_ORDER_PPA_DOC_IDS_SUCCESS = 'GET_ORDER_PPA_DOC_IDS_SUCCESS';
export const GET_ORDER_PPA_DOC_IDS_FAILURE = 'GET_ORDER_PPA_DOC_IDS_FAILURE';

export const GET_RENDERED_PPA_REQUEST = 'GET_RENDERED_PPA_REQUEST';
export const GET_RENDERED_PPA_SUCCESS = 'GET_RENDERED_PPA_SUCCESS';
export const GET_RENDERED_PPA_FAILURE = 'GET_RENDERED_PPA_FAILURE';
export const CLEAR_RENDERED_PPA = 'CLEAR_RENDERED_PPA';

export const GET_STORE_BY_MERCHANT_ID_REQUEST = 'GET_STORE_BY_MERCHANT_ID_REQUEST';
export const GET_STORE_BY_MERCHANT_ID_SUCCESS = 'GET_STORE_BY_MERCHANT_ID_SUCCESS';
export const GET_STORE_BY_MERCHANT_ID_FAILURE = 'GET_STORE_BY_MERCHANT_ID_FAILURE';
export const RESET_SELECTED_STORE_DATA = 'RESET_SELECTED_STORE_DATA';

export const ORDER_REFUND_ADVICE_REQUEST = 'ORDER_REFUND_ADVICE_REQUEST';
export const ORDER_REFUND_ADVICE_SUCCESS = 'ORDER_REFUND_ADVICE_SUCCESS';
export const ORDER_REFUND_ADVICE_FAILURE = 'ORDER_REFUND_ADVICE_FAILURE';
export const ORDER_REFUND_ADVICE_CANCELLED = 'ORDER_REFUND_ADVICE_CANCELLED';

declare module '#/core/state/actions' {
  interface ActionFields {
    [ORDER_DISPUTE_DETAILS_REQUEST]: { orderId: OrderId };
    [ORDER_DISPUTE_DETAILS_SUCCESS]: Success<DisputeAnswer> & { orderId: OrderId };
    [ORDER_DISPUTE_DETAILS_FAILURE]: Failure;
    [GET_ORDER_PPA_DOC_IDS_REQUEST]: { orderId: OrderId };
    [GET_ORDER_PPA_DOC_IDS_SUCCESS]: Success<{ ppaDocs?: PpaDoc[] }> & { orderId: OrderId };
    [GET_ORDER_PPA_DOC_IDS_FAILURE]: Failure;
    [GET_RENDERED_PPA_REQUEST]: { docId: string };
    [GET_RENDERED_PPA_SUCCESS]: Success<RenderedPpa>;
    [GET_RENDERED_PPA_FAILURE]: Failure;
    [CLEAR_RENDERED_PPA]: NoFields;
    [GET_STORE_BY_MERCHANT_ID_REQUEST]: { merchantID: number | string };
    [GET_STORE_BY_MERCHANT_ID_SUCCESS]: Success<{ data?: MerchantStore }>;
    [GET_STORE_BY_MERCHANT_ID_FAILURE]: Failure;
    [RESET_SELECTED_STORE_DATA]: NoFields;
    [ORDER_REFUND_ADVICE_REQUEST]: { orderId: OrderId };
    [ORDER_REFUND_ADVICE_SUCCESS]: Success;
    [ORDER_REFUND_ADVICE_FAILURE]: Failure;
    [ORDER_REFUND_ADVICE_CANCELLED]: NoFields;
  }
}

export const getOrderDisputeDetails = (orderId: OrderId) =>
  action(ORDER_DISPUTE_DETAILS_REQUEST, { orderId });

export const getOrderPpaDocIds = (orderId: OrderId) =>
  action(GET_ORDER_PPA_DOC_IDS_REQUEST, { orderId });

export const getRenderedPpa = (docId: string) => action(GET_RENDERED_PPA_REQUEST, { docId });
export const clearRenderedPpa = () => action(CLEAR_RENDERED_PPA);

export const getStoreByMerchantIdAction = (merchantID: number | string) =>
  action(GET_STORE_BY_MERCHANT_ID_REQUEST, { merchantID });

export const resetSelectedStoreData = () => action(RESET_SELECTED_STORE_DATA);

export const orderRefundAdvice = (orderId: OrderId) =>
  action(ORDER_REFUND_ADVICE_REQUEST, { orderId });
