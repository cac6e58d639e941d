import { withColon } from '#/core/i18n/withColon';
import { CancelledIcon } from '#/core/icons/CancelledIcon';
import { CheckIcon } from '#/core/icons/CheckIcon';
import { CircleIcon } from '#/core/icons/CircleIcon';
import { OverdueIcon } from '#/core/icons/OverdueIcon';
import { UndoIcon } from '#/core/icons/UndoIcon';
import { palette } from '#/core/styles/palette';
import type { PaymentScheduleRecord } from '../../types';
import { formatDay, statusAmountsOf } from '../figures';
import { timeLineLabels, type Translator } from './timeLineLabels';

const NEXT_DUE_RING = { size: 24, radius: 11, strokeColor: palette.black };
const LATER_RING = { size: 20, radius: 9, strokeColor: palette.gray80 };

const isFinalPayment = ({ installmentOrder, installmentsCount }: PaymentScheduleRecord) =>
  installmentOrder === installmentsCount;

/** Where the line is too short, the date moves down as a whole. */
const unbroken = (date: string) => date.replaceAll(' ', '\u00a0');

/** By what it contains: the overdue status goes on with its late fee. */
const isOneOf = (status: string, ...kinds: string[]) => kinds.some(kind => status.includes(kind));

/** How an instalment is told, in the timeline and in its sheet. Only the sheet tells a partial payment. */
export const useTimeLineHelper = (i18n: Translator, isDetailSheet = false) => {
  const labels = timeLineLabels(i18n);
  const { PAID, PENDING, OVERDUE, PARTIAL_PAID, PARTIAL_REFUND, REFUND, CANCELLED } = labels;

  const getStatus = (schedule: PaymentScheduleRecord) => {
    const amounts = statusAmountsOf(schedule);
    if (!amounts) return '';
    const { paid, lateFee } = amounts;
    if (schedule.overdue) return lateFee.amount > 0 ? labels.OVERDUE_INC_FEE(lateFee) : OVERDUE;
    if (schedule.isPending) return schedule.isPayable ? '' : PENDING;
    if (schedule.isPayable) {
      return isDetailSheet && paid > 0 && schedule.summary.owed?.amount > 0 ? PARTIAL_PAID : '';
    }
    if (schedule.isPartialRefunded) return PARTIAL_REFUND;
    if (schedule.isRefunded) return REFUND;
    if (schedule.isCancelled) return CANCELLED;
    if (schedule.isPaid) return PAID;
    return isFinalPayment(schedule) ? labels.finalPayment : '';
  };

  const getDateLabel = ({ isNextDue, dueDate }: PaymentScheduleRecord) =>
    isNextDue
      ? `${withColon(labels.nextPayment)} ${unbroken(formatDay(dueDate))}`
      : formatDay(dueDate);

  const getTextColor = (status: string, isNextDue: boolean) => {
    if (isOneOf(status, OVERDUE)) return palette.accessoryFire;
    return isNextDue || isOneOf(status, PAID, REFUND, PARTIAL_PAID, PARTIAL_REFUND)
      ? palette.black
      : palette.gray40;
  };

  const getIcon = (status: string, isNextDue: boolean) => {
    if (isOneOf(status, PAID, PARTIAL_REFUND)) return <CheckIcon testID="checkIcon" />;
    if (isOneOf(status, CANCELLED)) return <CancelledIcon testID="cancelledIcon" />;
    if (isOneOf(status, OVERDUE)) return <OverdueIcon testID="overdueIcon" />;
    if (isOneOf(status, REFUND)) return <UndoIcon testID="undoIcon" />;
    const ring = isNextDue ? NEXT_DUE_RING : LATER_RING;
    return <CircleIcon {...ring} strokeWidth={2} testID="circleIcon" />;
  };

  return { labels, isFinalPayment, getStatus, getDateLabel, getTextColor, getIcon };
};
