import { navigateToRouteRoutine } from '#/core/navigation/actions';
import type { Action, AppAction } from '#/core/state/actions';
import { fetchedIdsFromResponse, stateFromResponse } from '#/core/state/stateFromResponse';
import type { OrderAnswer, PaymentScheduleAnswer } from '../answers';
import { enhancePaymentSchedules } from '../enhancePaymentSchedules';
import { getNextDuePaymentDetails } from '../getNextDuePaymentDetails';
import { OrderState } from '../orderEnums';
import type { OrderRecord, OrderSliceState } from '../types';
import { type Changes, errorOf, NO_ERROR } from './changes';
import * as types from './loadingActions';

const LOADING = { isFetching: true, ...NO_ERROR };

/** Only the reply for a single order says what pays a plan off. That amount is stale once the balance has moved. */
const withoutStalePayout = (order: OrderAnswer, held?: OrderRecord): OrderAnswer => {
  const hasMoved = Number(order.orderSummary?.owed.amount) !== held?.orderSummary?.owed.amount;
  if (!order.loan || !held?.loan?.payoutAmount || !hasMoved) return order;
  return { ...order, loan: { payoutAmount: null, ...order.loan } };
};

const withOrders = ({ items, fetchedIds }: OrderSliceState, orders: OrderAnswer[] = []) => ({
  isFetching: false,
  ...stateFromResponse(
    orders.map(order => withoutStalePayout(order, items[order.id])),
    items,
  ),
  ...fetchedIdsFromResponse(orders, fetchedIds, true),
});

const storeSchedules = (
  schedules: PaymentScheduleAnswer[] = [],
  held: OrderSliceState['paymentSchedules'] = {},
) => stateFromResponse(enhancePaymentSchedules(schedules), held).items;

const withPage = (
  state: OrderSliceState,
  { data, pagination, filter = OrderState.ALL }: Action<typeof types.LIST_ORDERS_SUCCESS>,
): Changes => {
  const page = data ?? [];
  const lowest = Math.min(state.lowestListedIds[filter] ?? Infinity, ...page.map(({ id }) => id));
  return {
    ...withOrders(state, page),
    hasDoneFirstFetch: true,
    isFetchingEnabled: page.length > 0 || !pagination,
    lowestListedIds: { ...state.lowestListedIds, [filter]: lowest },
  };
};

/** A reply may come after its order was left, or after a link has opened another. */
const isStillOpen = ({ openedOrderId }: OrderSliceState, order?: OrderAnswer) =>
  openedOrderId === undefined || String(openedOrderId) === String(order?.id);

export const reduceLoading = (state: OrderSliceState, action: AppAction): Changes => {
  switch (action.type) {
    case types.LIST_ORDERS_WITH_API_FILTER_REQUEST:
    case types.LIST_ORDERS_REQUEST:
    case types.GET_ORDER_REQUEST:
      return { ...LOADING, showFailureModal: false };
    case types.ORDER_PAYMENT_SCHEDULES_REQUEST:
      return action.inBackground
        ? LOADING
        : { ...LOADING, currentOrderId: null, openedOrderId: action.orderId };
    case types.LIST_OWING_PAYMENT_SCHEDULES_REQUEST:
    case types.AMOUNT_DUE_SUMMARY_REQUEST:
      return LOADING;

    case types.LIST_ORDERS_SUCCESS:
      return withPage(state, action);
    case types.GET_ORDER_SUCCESS:
      return {
        ...withOrders(state, [action.data]),
        hasDoneFirstFetch: true,
        isFetchingEnabled: true,
      };
    case types.ORDER_PAYMENT_SCHEDULES_SUCCESS:
      return {
        ...withOrders(state, action.data.orders),
        paymentSchedules: storeSchedules(action.data.paymentSchedules, state.paymentSchedules),
        ...(!action.inBackground &&
          isStillOpen(state, action.data.orders?.[0]) && {
            currentOrderId: action.data.orders?.[0]?.id ?? null,
            loyaltyPoints: { ...action.data.nuvra },
            loyaltyPointsOrderId: action.data.orders?.[0]?.id,
          }),
      };
    case types.LIST_OWING_PAYMENT_SCHEDULES_SUCCESS:
      return {
        ...withOrders(state, action.data.orders),
        hasDoneFirstOwingFetch: true,
        nextDueInstallmentDetails: getNextDuePaymentDetails(action.data.paymentSchedules ?? []),
        owingPaymentSchedules: storeSchedules(action.data.paymentSchedules),
      };
    case types.AMOUNT_DUE_SUMMARY_SUCCESS:
      return {
        isFetching: false,
        overdue: action.data.overdue,
        totalOwed: action.data.total,
        paymentSummary: stateFromResponse(action.data.paymentPeriods, {}, 'period').items,
      };

    case types.LIST_ORDERS_FAILURE:
    case types.GET_ORDER_FAILURE:
    case types.ORDER_PAYMENT_SCHEDULES_FAILURE:
    case types.LIST_OWING_PAYMENT_SCHEDULES_FAILURE:
    case types.AMOUNT_DUE_SUMMARY_FAILURE:
      return { isFetching: false, ...errorOf(action) };

    // An order that failed to load must not blank the list. A list that never loaded keeps its failure.
    case navigateToRouteRoutine.TRIGGER:
      return action.payload.route === 'ordersManagement' && state.hasDoneFirstOwingFetch
        ? NO_ERROR
        : undefined;
    case types.ENABLE_FETCHING:
      return { isFetchingEnabled: true };
    case types.SET_CURRENT_ORDER_ID:
      return { currentOrderId: action.orderId, openedOrderId: action.orderId };
    case types.CLEAR_CURRENT_ORDER_ID:
      return { currentOrderId: null, openedOrderId: null };
    default:
      return undefined;
  }
};
