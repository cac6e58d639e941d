import { toCents } from '#/core/i18n/cents';
import type { PaymentScheduleSummaryAnswer } from './answers';
import { earliestFirst, sortByDueDate } from './byDate';
import {
  isInstalmentRefundEvent,
  isPaymentSchedulePaymentEventType,
} from './paymentScheduleEventTypes';
import type { PaymentScheduleFlags } from './types';

type Summary = Partial<Record<keyof PaymentScheduleSummaryAnswer, { amount: number | string }>>;
type HistoryEvent = { type: string; created?: Date | string };

/** As a reply has it, or as the app holds it. */
interface Schedule {
  orderId: number;
  dueDate?: Date | string | null;
  summary?: Summary;
  events?: Record<number, HistoryEvent>;
}

type Enhanced<Of extends Schedule> = Omit<Of, 'events'> &
  PaymentScheduleFlags & { events: NonNullable<Of['events']>[number][] };

/** A missing amount is NaN, not 0: every comparison with it is false. */
const centsOf = ({ summary }: Schedule, field: keyof Summary) =>
  toCents(summary?.[field]?.amount ?? NaN);

export const isPayable = (schedule: Schedule) => centsOf(schedule, 'payable') > 0;

/** `overdue` isn't among them: the back-end sends it. */
const flagsOfAmounts = (schedule: Schedule) => {
  const owed = centsOf(schedule, 'owed');
  const paid = centsOf(schedule, 'paid');
  const refunded = centsOf(schedule, 'refundedInstallment');
  const isPaid = owed <= 0 && paid > 0;
  return {
    isPaid,
    isCancelled: owed === 0 && paid === 0 && refunded === 0,
    isRefunded: isPaid && refunded > 0 && paid === refunded,
    isPartialRefunded: isPaid && refunded > 0 && paid !== refunded,
    isPending: centsOf(schedule, 'pending') > 0,
    isPayable: isPayable(schedule),
    isOrderFeeExisting: centsOf(schedule, 'orderFee') > 0,
  };
};

const historyOf = ({ events }: Schedule) =>
  Object.values(events ?? {})
    .filter(({ type }) => isPaymentSchedulePaymentEventType(type) || isInstalmentRefundEvent(type))
    .toSorted((one, other) => earliestFirst(one.created, other.created));

const nextDueDatesByOrder = (schedules: readonly Schedule[]) => {
  const dates = new Map<number, string | number>();
  for (const { orderId, dueDate } of sortByDueDate(schedules.filter(isPayable))) {
    if (dueDate && !dates.has(orderId)) dates.set(orderId, dueDate.valueOf());
  }
  return dates;
};

/** Adds the flags, and keeps of each history the payments and refunds, oldest first. */
export const enhancePaymentSchedules = <Of extends Schedule>(
  schedules: readonly Of[],
): Enhanced<Of>[] => {
  const nextDueDates = nextDueDatesByOrder(schedules);
  return schedules.map(schedule => {
    const { dueDate, orderId } = schedule;
    const events = historyOf(schedule);
    return {
      ...schedule,
      ...flagsOfAmounts(schedule),
      isNextDue:
        isPayable(schedule) && !!dueDate && dueDate.valueOf() === nextDueDates.get(orderId),
      hasHistory: events.length > 0,
      events,
    };
  });
};
