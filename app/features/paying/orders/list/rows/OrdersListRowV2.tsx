import { memo } from 'react';
import { View } from 'react-native';

import { formatMoney } from '#/core/i18n/money';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { getStore } from '#/core/state/storeHolder';
import { s } from '#/core/styles/tachyons';
import { owesNothing } from '../../orderHelpers';
import { getOrderPaymentSchedulesState } from '../../selectors';
import type { OrderRecord } from '../../types';
import { OrderRowV2 } from './OrderRowV2';
import { PendingAmount } from './PendingAmount';
import { PressableRow } from './PressableRow';
import { RowChevron } from './RowChevron';
import { selectOrder } from './selectOrder';
import { useIsPendingOrder } from './useIsPendingOrder';

/** An order in the active list or the history. */
export const OrdersListRowV2 = memo(function OrdersListRowV2({ order }: { order: OrderRecord }) {
  const isPendingOrder = useIsPendingOrder(order);
  const isPaid = owesNothing(order);
  const amount = isPaid ? order.orderSummary?.paid : order.orderSummary?.owed;
  const isAmountPending = isPendingOrder && !isPaid;

  // Read at the press: a subscription for each row would sort its instalments at every scroll.
  const open = () => {
    const { paymentSchedules } = getOrderPaymentSchedulesState(order.id)(getStore().getState());
    selectOrder(order, isPaid, paymentSchedules[0]?.isNuvraEligible);
  };

  return (
    <PressableRow
      onPress={isPendingOrder ? undefined : open}
      action={isAmountPending && <PendingAmount order={order} />}
      testID={`order-${order.id}`}
    >
      <OrderRowV2 order={order} isPaymentSchedule={false}>
        {isAmountPending ? null : (
          <View style={s.aife}>
            {amount && !isPendingOrder ? (
              <LMText style={[s.f6, s.b]}>{formatMoney(amount)}</LMText>
            ) : null}
            <LMText
              I18nId={isPaid ? 'orders.ordersManagement.paid' : 'orders.ordersManagement.remaining'}
              style={[s.f7, s.gray40]}
            />
          </View>
        )}
        {isPendingOrder ? null : <RowChevron />}
      </OrderRowV2>
    </PressableRow>
  );
});
