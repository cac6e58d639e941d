import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type {
  AmountDueSummary,
  OrderAnswer,
  OrderSchedulesAnswer,
  OwingSchedulesAnswer,
} from '../answers';
import { OrderState } from '../orderEnums';
import type { OrderId } from '../types';

export const LIST_ORDERS_WITH_API_FILTER_REQUEST = 'LIST_ORDERS_WITH_API_FILTER_REQUEST';
export const LIST_ORDERS_REQUEST = 'LIST_ORDERS_REQUEST';
export const LIST_ORDERS_SUCCESS = 'LIST_ORDERS_SUCCESS';
export const LIST_ORDERS_FAILURE = 'LIST_ORDERS_FAILURE';

export const GET_ORDER_REQUEST = 'GET_ORDER_REQUEST';
export const GET_ORDER_SUCCESS = 'GET_ORDER_SUCCESS';
export const GET_ORDER_FAILURE = 'GET_ORDER_FAILURE';

export const ORDER_PAYMENT_SCHEDULES_REQUEST = 'ORDER_PAYMENT_SCHEDULES_REQUEST';
export const ORDER_PAYMENT_SCHEDULES_SUCCESS = 'ORDER_PAYMENT_SCHEDULES_SUCCESS';
export const ORDER_PAYMENT_SCHEDULES_FAILURE = 'ORDER_PAYMENT_SCHEDULES_FAILURE';

export const LIST_OWING_PAYMENT_SCHEDULES_REQUEST = 'LIST_OWING_PAYMENT_SCHEDULES_REQUEST';
export const LIST_OWING_PAYMENT_SCHEDULES_SUCCESS = 'LIST_OWING_PAYMENT_SCHEDULES_SUCCESS';
export const LIST_OWING_PAYMENT_SCHEDULES_FAILURE = 'LIST_OWING_PAYMENT_SCHEDULES_FAILURE';

export const AMOUNT_DUE_SUMMARY_REQUEST = 'AMOUNT_DUE_SUMMARY_REQUEST';
export const AMOUNT_DUE_SUMMARY_SUCCESS = 'AMOUNT_DUE_SUMMARY_SUCCESS';
export const AMOUNT_DUE_SUMMARY_FAILURE = 'AMOUNT_DUE_SUMMARY_FAILURE';

export const PRELOAD_ORDERS = 'PRELOAD_ORDERS';
export const RELOAD_AFTER_SHOPPING = 'orders/RELOAD_AFTER_SHOPPING';
export const ENABLE_FETCHING = 'ENABLE_FETCHING';
export const CLEAR_CURRENT_ORDER_ID = 'CLEAR_CURRENT_ORDER_ID';
export const SET_CURRENT_ORDER_ID = 'SET_CURRENT_ORDER_ID';

interface InBackground {
  /** The order is not the one on show, and doesn't become the current one. */
  inBackground?: boolean;
}

declare module '#/core/state/actions' {
  interface ActionFields {
    [LIST_ORDERS_WITH_API_FILTER_REQUEST]: { pagination: boolean; filter: OrderState };
    [LIST_ORDERS_REQUEST]: NoFields;
    [LIST_ORDERS_SUCCESS]: Success<OrderAnswer[]> & { pagination?: boolean; filter?: OrderState };
    [LIST_ORDERS_FAILURE]: Failure;
    [GET_ORDER_REQUEST]: { orderId: OrderId };
    [GET_ORDER_SUCCESS]: Success<OrderAnswer>;
    [GET_ORDER_FAILURE]: Failure;
    [ORDER_PAYMENT_SCHEDULES_REQUEST]: { orderId: OrderId } & InBackground;
    [ORDER_PAYMENT_SCHEDULES_SUCCESS]: Success<OrderSchedulesAnswer> & InBackground;
    [ORDER_PAYMENT_SCHEDULES_FAILURE]: Failure;
    [LIST_OWING_PAYMENT_SCHEDULES_REQUEST]: NoFields;
    [LIST_OWING_PAYMENT_SCHEDULES_SUCCESS]: Success<OwingSchedulesAnswer>;
    [LIST_OWING_PAYMENT_SCHEDULES_FAILURE]: Failure;
    [AMOUNT_DUE_SUMMARY_REQUEST]: NoFields;
    [AMOUNT_DUE_SUMMARY_SUCCESS]: Success<AmountDueSummary>;
    [AMOUNT_DUE_SUMMARY_FAILURE]: Failure;
    [PRELOAD_ORDERS]: NoFields;
    [RELOAD_AFTER_SHOPPING]: NoFields;
    [ENABLE_FETCHING]: NoFields;
    [CLEAR_CURRENT_ORDER_ID]: NoFields;
    [SET_CURRENT_ORDER_ID]: { orderId: number | null };
  }
}

/** With `pagination`, the page below the orders that are listed already. */
export const listOrdersWithApiFilter = (pagination = false, filter: OrderState = OrderState.ALL) =>
  action(LIST_ORDERS_WITH_API_FILTER_REQUEST, { pagination, filter });

/** The first page of orders, then what is owed. */
export const preloadOrders = () => action(PRELOAD_ORDERS);

/** Where something may have been bought, or paid or refunded elsewhere. */
export const reloadAfterShopping = () => action(RELOAD_AFTER_SHOPPING);

export const enableFetching = () => action(ENABLE_FETCHING);

export const getOrder = (orderId: OrderId) => action(GET_ORDER_REQUEST, { orderId });

export const getOrderPaymentSchedules = (orderId: OrderId) =>
  action(ORDER_PAYMENT_SCHEDULES_REQUEST, { orderId });

export const listOwingPaymentSchedules = () => action(LIST_OWING_PAYMENT_SCHEDULES_REQUEST);
export const getAmountDueSummary = () => action(AMOUNT_DUE_SUMMARY_REQUEST);
export const clearOrder = () => action(CLEAR_CURRENT_ORDER_ID);

/** The current order decides which card brands are valid. */
export const setCurrentOrder = (orderId: number | null) =>
  action(SET_CURRENT_ORDER_ID, { orderId });
