import { memo } from 'react';
import { View } from 'react-native';

import { formatMoney } from '#/core/i18n/money';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { OrderRecord, PaymentScheduleRecord } from '../../types';
import { merchantNameOf } from './merchantName';
import { OrderRowV2 } from './OrderRowV2';
import { PendingAmount } from './PendingAmount';
import { PressableRow } from './PressableRow';
import { selectOrder } from './selectOrder';
import { selectPayment } from './selectPayment';
import { useIsPendingOrder } from './useIsPendingOrder';

interface Props {
  order?: OrderRecord;
  schedule: PaymentScheduleRecord;
  /** Whether this is the row that offers to pay. */
  isNextDue?: boolean;
}

const renderPaymentButtonWithAmount = ({ order, schedule }: Props) => (
  <LMButton
    small
    semiRounded
    type="transparent-dark"
    accessibilityHint={order && merchantNameOf(order)}
    I18nId="orders.ordersManagement.payNow"
    interpolationValues={{ amount: formatMoney(schedule.summary.payable ?? {}) }}
    onPress={() => selectPayment(order, schedule)}
    style={s.ph2}
    testID="pay now"
  />
);

const renderBankAccountPendingPayment = ({ schedule }: Props) => (
  <View style={s.aife}>
    <LMText style={s.f6}>{formatMoney(schedule.summary.pending ?? {})}</LMText>
    <LMText I18nId="orders.orderContainer.bankAccountPending" style={[s.f7, s.gray50]} />
  </View>
);

const renderPaymentOwed = ({ schedule }: Props) => (
  <LMText style={s.f6}>{formatMoney(schedule.summary.owed ?? {})}</LMText>
);

/** A control stands beside the row, a plain amount inside it. */
const getRightSide = (props: Props, isPendingOrder: boolean) => {
  const { order, schedule, isNextDue } = props;
  if (order && isPendingOrder) return { control: <PendingAmount order={order} /> };
  if (schedule.isPending && !schedule.isPayable) {
    return { amount: renderBankAccountPendingPayment(props) };
  }
  if (isNextDue) return { control: renderPaymentButtonWithAmount(props) };
  return { amount: renderPaymentOwed(props) };
};

/** An instalment that is still owed, with what can be done about it now. */
export const PaymentDueRow = memo(function PaymentDueRow(props: Props) {
  const { order, schedule } = props;
  const isPendingOrder = useIsPendingOrder(order);
  const { control, amount } = getRightSide(props, isPendingOrder);
  const open = order && (() => selectOrder(order, false, !!schedule.isNuvraEligible));
  return (
    <PressableRow
      onPress={isPendingOrder ? undefined : open}
      action={control}
      testID={`instalment-${schedule.id}`}
    >
      <OrderRowV2 order={order} activePaymentSchedule={schedule}>
        {amount}
      </OrderRowV2>
    </PressableRow>
  );
});
