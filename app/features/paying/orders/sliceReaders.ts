import { sortByDueDate } from './byDate';
import { isOptionEnabledForPaymentType } from './orderHelpers';
import type { OrderId, OrderSliceState, PaymentScheduleRecord } from './types';

// These take the slice (`getOrdersState`), and know only the instalments of orders that were opened.

type MaybeId = OrderId | null | undefined;
type WithSchedules = Pick<OrderSliceState, 'paymentSchedules'>;

export const schedulesOfOrder = (
  schedules: Record<string, PaymentScheduleRecord>,
  orderId: MaybeId,
) =>
  sortByDueDate(
    Object.values(schedules).filter(schedule => String(schedule.orderId) === String(orderId)),
  );

export const listOrderPaymentSchedules = (slice: WithSchedules, orderId: MaybeId) =>
  schedulesOfOrder(slice.paymentSchedules, orderId);

/** Gives null for an order whose instalments aren't held. */
const fromListed =
  <Result>(read: (schedules: PaymentScheduleRecord[]) => Result) =>
  (slice: WithSchedules, orderId: MaybeId) => {
    const schedules = listOrderPaymentSchedules(slice, orderId);
    return schedules.length > 0 ? read(schedules) : null;
  };

const findNextDue = (schedules: PaymentScheduleRecord[]) =>
  schedules.find(({ isNextDue }) => isNextDue);

export const getOwingPayment = fromListed(findNextDue);

/** The position of the instalment that is due next; one past the last when none is. */
export const getOwingPaymentSchedule = fromListed(
  schedules => findNextDue(schedules)?.installmentOrder ?? schedules.length + 1,
);

export const getUnpaidPaymentSchedules = fromListed(schedules =>
  schedules.filter(({ isPaid }) => !isPaid),
);

/** Whether an order's date can be moved is the back-end's to say: here the flag alone decides. */
export const getShowChangeNextPayment = (
  _slice: OrderSliceState,
  _orderId: MaybeId,
  isEnabled: boolean,
) => isEnabled;

export const getShowReturnOrder = (
  { items }: Pick<OrderSliceState, 'items'>,
  orderId: MaybeId,
  forMonthlyPlan: boolean,
) => {
  const order = orderId ? items[orderId] : undefined;
  return !!order && isOptionEnabledForPaymentType(order, forMonthlyPlan, true);
};
