import { getOrderRefundAdviceEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { SHOP_DIRECTORY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { Action } from '#/core/state/actions';
import { put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import * as types from '../actions';

export function* doFetchOrderDisputeDetails({
  orderId,
}: Action<typeof types.ORDER_DISPUTE_DETAILS_REQUEST>): Saga {
  yield* request({
    apiFunction: apiEndpoints.doFetchOrderDisputeDetails,
    apiArgumentsArray: [orderId],
    successType: types.ORDER_DISPUTE_DETAILS_SUCCESS,
    failureType: types.ORDER_DISPUTE_DETAILS_FAILURE,
    reads: 'disputes',
    successArgs: { orderId },
  });
}

export function* doGetStore({
  merchantID,
}: Action<typeof types.GET_STORE_BY_MERCHANT_ID_REQUEST>): Saga {
  yield* request({
    type: SHOP_DIRECTORY_REQUEST,
    apiFunction: apiEndpoints.doGetStoreByMerchantId,
    apiArgumentsArray: [merchantID],
    successType: types.GET_STORE_BY_MERCHANT_ID_SUCCESS,
    failureType: types.GET_STORE_BY_MERCHANT_ID_FAILURE,
  });
}

export function* doGetPpaDocIds({
  orderId,
}: Action<typeof types.GET_ORDER_PPA_DOC_IDS_REQUEST>): Saga {
  yield* request({
    apiFunction: apiEndpoints.doGetPpaDocIdsRequest,
    apiArgumentsArray: [orderId],
    successType: types.GET_ORDER_PPA_DOC_IDS_SUCCESS,
    failureType: types.GET_ORDER_PPA_DOC_IDS_FAILURE,
    successArgs: { orderId },
  });
}

export function* doGetRenderedPpa({ docId }: Action<typeof types.GET_RENDERED_PPA_REQUEST>): Saga {
  const outcome = yield* request({
    apiFunction: apiEndpoints.doGetRenderedPpaRequest,
    apiArgumentsArray: [docId],
    successType: types.GET_RENDERED_PPA_SUCCESS,
    failureType: types.GET_RENDERED_PPA_FAILURE,
  });
  if (outcome.type === types.GET_RENDERED_PPA_FAILURE || !outcome.data?.renderedHtml) {
    const content = t('orders.orderDetails.ppaAgreement.failureToast');
    yield* put(showToast({ content, type: 'FAILURE' }));
  }
}

export function* doOrderRefund({
  orderId,
}: Action<typeof types.ORDER_REFUND_ADVICE_REQUEST>): Saga {
  if (!(yield* select(getOrderRefundAdviceEnabled))) {
    // The request would count as pending for good.
    yield* put({ type: types.ORDER_REFUND_ADVICE_CANCELLED });
    return;
  }
  yield* request({
    apiFunction: apiEndpoints.doOrderRefundAdviceRequest,
    apiArgumentsArray: [orderId],
    successType: types.ORDER_REFUND_ADVICE_SUCCESS,
    failureType: types.ORDER_REFUND_ADVICE_FAILURE,
  });
}
