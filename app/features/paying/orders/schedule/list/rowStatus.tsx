/*
 * Turns one payment schedule into what its list row shows: a money figure, a status text and a
 * colour. The amounts come from the figures module, and the text is chosen from them together with
 * the schedule's own flags. The rendered label needs more than a text: the schedule must also be
 * overdue or have a history.
 */
import { t } from '#/core/i18n/I18n';
import { formatMoney, type Money } from '#/core/i18n/money';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import type { PaymentScheduleRecord } from '../../types';
import { listedAmountOf, statusAmountsOf } from '../figures';

const TestID = { LABEL: 'paymentScheduleLabel' };

const StatusColor = {
  DEFAULT: palette.primary,
  PAID: palette.secondary,
  OVERDUE: palette.accessory5,
};

/**
 * Functions, so that t runs when a row asks for its text and not when the module loads.
 */
const Label = {
  PAYABLE: () => t('orders.paymentSchedule.payable'),
  PENDING: () => t('orders.paymentSchedule.pending'),
  PAID: () => t('orders.paymentSchedule.paid'),
  OVERDUE: () => t('orders.paymentSchedule.overdue'),
  OVERDUE_INC_FEE: (fee: Money) =>
    t('orders.paymentSchedule.overdueIncFee', { amount: formatMoney(fee) }),
  PARTIAL_REFUND: () => t('orders.paymentSchedule.partialRefund'),
  REFUND: () => t('orders.paymentSchedule.refund'),
  CANCELLED: () => t('orders.paymentSchedule.cancelled'),
  NONE: () => '',
};

export const getStatusColor = ({ isPaid, overdue }: PaymentScheduleRecord) => {
  if (isPaid) return StatusColor.PAID;
  return overdue ? StatusColor.OVERDUE : StatusColor.DEFAULT;
};

export const renderMoney = (schedule: PaymentScheduleRecord) =>
  formatMoney(listedAmountOf(schedule));

export const renderLabelText = (schedule: PaymentScheduleRecord) => {
  const amounts = statusAmountsOf(schedule);
  // Without amounts the text is empty, even for an overdue schedule.
  if (!amounts) return Label.NONE();
  const { paid, refunded, lateFee } = amounts;
  // The first match wins, so overdue beats payable and pending, and what was paid counts only
  // after those. With 25 paid, a refund of 0 reads as paid, 10 as a partial refund and 25 as a
  // refund.
  if (schedule.overdue)
    return lateFee.amount > 0 ? Label.OVERDUE_INC_FEE(lateFee) : Label.OVERDUE();
  if (schedule.isPayable) return Label.PAYABLE();
  if (schedule.isPending) return Label.PENDING();
  if (paid > 0 && refunded === 0) return Label.PAID();
  if (paid > 0 && refunded > 0) return paid === refunded ? Label.REFUND() : Label.PARTIAL_REFUND();
  return paid === 0 && refunded === 0 ? Label.CANCELLED() : Label.NONE();
};

export const renderLabel = (schedule: PaymentScheduleRecord) => {
  const { overdue, hasHistory } = schedule;
  // This is false or an empty string when there is nothing to say, and both end as null below.
  const text = (overdue || hasHistory) && renderLabelText(schedule);
  return text ? (
    <LMText
      semibold
      style={[s.f7, s.tr, s.mlauto, overdue ? s.accessory5 : s.secondary]}
      testID={TestID.LABEL}
    >
      {text}
    </LMText>
  ) : null;
};
