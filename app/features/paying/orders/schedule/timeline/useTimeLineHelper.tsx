import { unbroken } from '#/core/i18n/unbroken';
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

/** The status of an instalment, by the name of its label. */
type Kind =
  | 'PAID'
  | 'PENDING'
  | 'OVERDUE'
  | 'PARTIAL_PAID'
  | 'PARTIAL_REFUND'
  | 'REFUND'
  | 'CANCELLED'
  | 'finalPayment';

/** How an instalment is told, in the timeline and in its sheet. Only the sheet tells a partial payment. */
export const useTimeLineHelper = (i18n: Translator, isDetailSheet = false) => {
  const labels = timeLineLabels(i18n);

  const getKind = (schedule: PaymentScheduleRecord): Kind | undefined => {
    const amounts = statusAmountsOf(schedule);
    if (!amounts) return undefined;
    if (schedule.overdue) return 'OVERDUE';
    if (schedule.isPending) return schedule.isPayable ? undefined : 'PENDING';
    if (schedule.isPayable) {
      const isPartlyPaid = amounts.paid > 0 && schedule.summary.owed?.amount > 0;
      return isDetailSheet && isPartlyPaid ? 'PARTIAL_PAID' : undefined;
    }
    if (schedule.isPartialRefunded) return 'PARTIAL_REFUND';
    if (schedule.isRefunded) return 'REFUND';
    if (schedule.isCancelled) return 'CANCELLED';
    if (schedule.isPaid) return 'PAID';
    return isFinalPayment(schedule) ? 'finalPayment' : undefined;
  };

  const getStatus = (schedule: PaymentScheduleRecord) => {
    const kind = getKind(schedule);
    const lateFee = schedule.summary?.owedLateFee;
    if (kind === 'OVERDUE' && lateFee && lateFee.amount > 0) return labels.OVERDUE_INC_FEE(lateFee);
    return kind ? labels[kind] : '';
  };

  const getDateLabel = ({ isNextDue, dueDate }: PaymentScheduleRecord) =>
    isNextDue
      ? `${withColon(labels.nextPayment)} ${unbroken(formatDay(dueDate))}`
      : formatDay(dueDate);

  const getTextColor = (schedule: PaymentScheduleRecord) => {
    switch (getKind(schedule)) {
      case 'OVERDUE':
        return palette.accessoryFire;
      case 'PAID':
      case 'REFUND':
      case 'PARTIAL_PAID':
      case 'PARTIAL_REFUND':
        return palette.black;
      default:
        return schedule.isNextDue ? palette.black : palette.gray40;
    }
  };

  const getIcon = (schedule: PaymentScheduleRecord) => {
    switch (getKind(schedule)) {
      case 'PAID':
      case 'PARTIAL_REFUND':
        return <CheckIcon testID="checkIcon" />;
      case 'CANCELLED':
        return <CancelledIcon testID="cancelledIcon" />;
      case 'OVERDUE':
        return <OverdueIcon testID="overdueIcon" />;
      case 'REFUND':
        return <UndoIcon testID="undoIcon" />;
      default:
        return (
          <CircleIcon
            {...(schedule.isNextDue ? NEXT_DUE_RING : LATER_RING)}
            strokeWidth={2}
            testID="circleIcon"
          />
        );
    }
  };

  return { labels, isFinalPayment, getStatus, getDateLabel, getTextColor, getIcon };
};
