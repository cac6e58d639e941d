import { createSelector } from 'reselect';

import {
  isAnalyticsEnabledForFeatureFlag,
  isFeatureFlagEnabled,
} from '#/core/featureFlags/readFlags';
import { ownEntry } from '#/core/helpers/ownEntry';
import { addProtocolIfNotPresent } from '#/core/helpers/url';
import type { RootState } from '#/core/state/types';
import { newestOrdersFirst } from './byDate';
import type { OrderState } from './orderEnums';
import { filter } from './orderHelpers';
import { schedulesOfOrder } from './sliceReaders';
import type { OrderId, OrderRecord, TotalOwed } from './types';

type MaybeId = OrderId | null | undefined;

export const getOrdersState = (state: RootState) => state.order;

export const getOrderItems = (state: RootState) => state.order.items;
export const getFetchedIds = (state: RootState) => state.order.fetchedIds;
export const getListOrderPaymentSchedules = (state: RootState) => state.order.paymentSchedules;
export const getOwingPaymentSchedules = (state: RootState) => state.order.owingPaymentSchedules;
export const getNextDueInstallmentDetails = (state: RootState) =>
  state.order.nextDueInstallmentDetails;
export const getCurrentOrderId = (state: RootState) => state.order.currentOrderId;
export const getHasOverdueOrders = (state: RootState) => state.order.overdue;
export const getTotalOwed = (state: RootState) => state.order.totalOwed;
export const getPaymentSummary = (state: RootState) => state.order.paymentSummary;

export const getIsFetching = (state: RootState) => state.order.isFetching;
export const getIsFetchingEnabled = (state: RootState) => state.order.isFetchingEnabled;
export const getHasDoneFirstFetch = (state: RootState) => state.order.hasDoneFirstFetch;
/** Whether a list's own answer has come. The first page of all orders may hold none of it. */
export const getIsListed = (state: RootState, list: OrderState) =>
  list in state.order.lowestListedIds;
export const getOrdersErrorKey = (state: RootState) => state.order.errorKey;
export const getIsPosting = (state: RootState) => state.order.isPosting;
export const getPaidOriginalAmount = (state: RootState) => state.order.paidOriginalAmount;
export const getApplePayCardAccepted = (state: RootState) => state.order.applePayCardAccepted;

export const getListOrderDisputeDetails = (state: RootState) => state.order.disputeDetails;
export const getIsFetchingLogo = (state: RootState) => state.order.isFetchingLogo;
export const getPpaDocIds = (state: RootState) => state.order.ppaDocs;
export const getRenderedPpaHtml = (state: RootState) => state.order.renderedPpa;

export const getShouldShowSliderWiggle = (state: RootState) => state.order.showSliderWiggle;
export const getShowOrderInfoTip = (state: RootState) => state.order.showOrderInfotip;
export const getShowPaymentRescheduleTooltip = (state: RootState) =>
  state.order.showPaymentRescheduleTooltip;
export const getPaymentsPagePreference = (state: RootState) => state.order.paymentsPagePreference;
export const getPaymentsPagePreferenceSet = (state: RootState) =>
  state.order.paymentsPagePreferenceSet;

export const getDisplayAmountToSpend = (state: RootState) =>
  isFeatureFlagEnabled(state, 'available-to-spend');

export const getLogAmplitudeEvent = (state: RootState) =>
  isAnalyticsEnabledForFeatureFlag(state, 'available-to-spend');

export const getHasOrders = (state: RootState) => getFetchedIds(state).length > 0;

export const getMerchantLogo = (state: RootState) => {
  const url = state.order.selectedStoreDetails?.attributes?.new_logo_url;
  return url ? addProtocolIfNotPresent(url) : null;
};

/** A summary without a total is stood in for by its longest period. */
export const getPaymentSummaryTotalOwed = createSelector(
  [getTotalOwed, getPaymentSummary],
  (total, periods): TotalOwed | undefined =>
    total ?? periods[Math.max(...Object.keys(periods).map(Number))]?.total,
);

export const getOrderItemById = (state: RootState, orderId: MaybeId): OrderRecord | undefined =>
  ownEntry(getOrderItems(state), orderId);

export const getOrderIsLoading = (state: RootState, orderId: MaybeId) => {
  const order = getOrderItemById(state, orderId);
  if (!order || !getIsFetching(state)) return false;
  return !order.orderSummary || Object.keys(getListOrderPaymentSchedules(state)).length === 0;
};

const allOrdersWithFilter = (name: 'ACTIVE' | 'INACTIVE') =>
  createSelector([getOrderItems], items =>
    newestOrdersFirst(Object.values(items).filter(filter(name))),
  );

export const activeOrdersSelector = allOrdersWithFilter('ACTIVE');
export const completedOrdersSelector = allOrdersWithFilter('INACTIVE');

/** Makes a new selector at each call. */
export const getFetchedOrdersWithFilter = (name?: string) =>
  createSelector([getFetchedIds, getOrderItems], (ids, items) =>
    newestOrdersFirst(ids.map(id => items[id]).filter(filter(name))),
  );

/** Makes a new selector at each call: screens take `useOrderPaymentSchedules`. */
export const getOrderPaymentSchedulesState = (orderId: MaybeId) =>
  createSelector([getOwingPaymentSchedules, getListOrderPaymentSchedules], (owing, listed) => {
    const paymentSchedules = schedulesOfOrder({ ...owing, ...listed }, orderId);
    return {
      paymentSchedules,
      unpaidPaymentSchedule: paymentSchedules.filter(({ isPaid }) => !isPaid),
      payablePaymentSchedules: paymentSchedules.filter(({ isPayable }) => isPayable),
    };
  });

export const getOrderDisputeDetailState = (orderId: MaybeId) => (state: RootState) =>
  ownEntry(getListOrderDisputeDetails(state), orderId);
