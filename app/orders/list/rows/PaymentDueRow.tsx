import { memo } from 'react';
import { View } from 'react-native';

import { formatMoney } from '../../../i18n/money';
import { LMButton } from '../../../sharedComponents/buttons/LMButton';
import { LMText } from '../../../sharedComponents/text/LMText';
import { s } from '../../../styles/tachyons';
import type { OrderRecord, PaymentScheduleRecord } from '../../types';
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

const PayButton = ({ order, schedule }: Props) => (
  <LMButton
    small
    semiRounded
    type="transparent-dark"
    accessibilityLabel="pay now"
    I18nId="orders.ordersManagement.payNow"
    interpolationValues={{ amount: formatMoney(schedule.summary.payable ?? {}) }}
    onPress={() => selectPayment(order, schedule)}
    style={s.ph2}
  />
);

const Amount = ({ schedule: { summary }, isOnItsWay }: Props & { isOnItsWay: boolean }) => (
  <View style={s.aife}>
    <LMText style={s.f6}>{formatMoney((isOnItsWay ? summary.pending : summary.owed) ?? {})}</LMText>
    {isOnItsWay ? (
      <LMText I18nId="orders.orderContainer.bankAccountPending" style={[s.f7, s.gray50]} />
    ) : null}
  </View>
);

/** An instalment that is still owed, with what can be done about it now. */
export const PaymentDueRow = memo(function PaymentDueRow({ order, schedule, isNextDue }: Props) {
  const isPendingOrder = useIsPendingOrder(order);
  const isOnItsWay = schedule.isPending && !schedule.isPayable;

  const getAction = () => {
    if (order && isPendingOrder) return <PendingAmount order={order} />;
    return isNextDue && !isOnItsWay ? <PayButton order={order} schedule={schedule} /> : null;
  };
  const action = getAction();
  const open = order && (() => selectOrder(order, false, !!schedule.isNuvraEligible));

  return (
    <PressableRow
      onPress={isPendingOrder ? undefined : open}
      action={action}
      testID={`instalment-${schedule.id}`}
    >
      <OrderRowV2 order={order} activePaymentSchedule={schedule}>
        {action ? null : <Amount schedule={schedule} isOnItsWay={isOnItsWay} />}
      </OrderRowV2>
    </PressableRow>
  );
});
