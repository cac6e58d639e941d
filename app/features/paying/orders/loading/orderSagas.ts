import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import type { Saga } from '#/core/state/types';
import * as types from '../actions';

export function* doGetOrder({ orderId }: Action<typeof types.GET_ORDER_REQUEST>): Saga {
  yield* request({
    apiFunction: apiEndpoints.doGetOrderRequest,
    apiArgumentsArray: [orderId],
    successType: types.GET_ORDER_SUCCESS,
    failureType: types.GET_ORDER_FAILURE,
    reads: 'orders',
  });
}

export function* doFetchOrderPaymentSchedules({
  orderId,
  inBackground,
}: Action<typeof types.ORDER_PAYMENT_SCHEDULES_REQUEST>): Saga {
  yield* request({
    apiFunction: apiEndpoints.doFetchOrderPaymentSchedules,
    apiArgumentsArray: [orderId],
    successType: types.ORDER_PAYMENT_SCHEDULES_SUCCESS,
    successArgs: { inBackground },
    failureType: types.ORDER_PAYMENT_SCHEDULES_FAILURE,
    reads: 'orders',
  });
}

export function* doFetchOwingPaymentSchedules(): Saga {
  yield* request({
    apiFunction: apiEndpoints.doFetchOwingPaymentSchedules,
    successType: types.LIST_OWING_PAYMENT_SCHEDULES_SUCCESS,
    failureType: types.LIST_OWING_PAYMENT_SCHEDULES_FAILURE,
    reads: 'orders',
  });
}

export function* doFetchAmountDueSummary(): Saga {
  yield* request({
    apiFunction: apiEndpoints.doFetchAmountDueSummary,
    successType: types.AMOUNT_DUE_SUMMARY_SUCCESS,
    failureType: types.AMOUNT_DUE_SUMMARY_FAILURE,
    reads: 'orders',
  });
}
