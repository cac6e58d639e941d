import { createSelector } from 'reselect';

import { IsLoading } from '#/core/state/loading/selectors';
import type { RootState } from '#/core/state/types';
import { getShowInternalHardship } from '#/features/account/consumer/selectors';
import { AMOUNT_DUE_SUMMARY_REQUEST, LIST_OWING_PAYMENT_SCHEDULES_REQUEST } from '../actions';
import { sortByDueDate } from '../byDate';
import {
  activeOrdersSelector,
  completedOrdersSelector,
  getIsFetching,
  getOrderItems,
  getOwingPaymentSchedules,
} from '../selectors';
import type { OrderRecord } from '../types';
import type { PanelRow } from './panel/types';

const getSchedulesDue = createSelector([getOwingPaymentSchedules], owing =>
  sortByDueDate(Object.values(owing).filter(Boolean)),
);

/** Of two neighbours of one order that fall due together, only the first offers to pay. */
export const getPaymentDueRows = createSelector(
  [getSchedulesDue, getOrderItems],
  (schedules, orders) => {
    const rows: PanelRow[] = [];
    for (const schedule of schedules) {
      const previous = rows.at(-1);
      const isOffered = previous?.isNextDue && previous.schedule?.orderId === schedule.orderId;
      rows.push({
        key: `instalment-${schedule.id}`,
        order: orders[schedule.orderId],
        schedule,
        isNextDue: schedule.isNextDue && !isOffered,
      });
    }
    return rows;
  },
);

const toRow = (order: OrderRecord): PanelRow => ({ key: `order-${order.id}`, order });

export const getActiveOrderRows = createSelector(
  [activeOrdersSelector, getShowInternalHardship],
  (orders, isHidden) => (isHidden ? [] : orders.map(toRow)),
);

/** Nothing is owed on them any more. */
export const getPaidOrderRows = createSelector([completedOrdersSelector], orders =>
  orders.map(toRow),
);

/** The slice's own mark ends with the first of the replies, when the amounts may still be the old ones. */
export const getIsLoadingWhatIsOwed = (state: RootState) =>
  getIsFetching(state) ||
  IsLoading(state, LIST_OWING_PAYMENT_SCHEDULES_REQUEST) ||
  IsLoading(state, AMOUNT_DUE_SUMMARY_REQUEST);

export const getHasPendingPayments = (state: RootState) =>
  getSchedulesDue(state).some(({ isPending }) => isPending);

export const getOwingOrderCount = createSelector(
  [getSchedulesDue],
  schedules => new Set(schedules.map(({ orderId }) => orderId)).size,
);

/** The order that has been overdue the longest, with its instalments that can be paid. */
export const getOverdueTarget = (state: RootState) => {
  const schedules = getSchedulesDue(state);
  const first = schedules.find(({ overdue }) => overdue);
  const order = first && getOrderItems(state)[first.orderId];
  if (!order) return undefined;
  return {
    firstOverdueOrderItem: order,
    firstOverduePaymentSchedule: schedules.filter(
      ({ orderId, isPayable }) => orderId === first.orderId && isPayable,
    ),
  };
};
