import { useEffect } from 'react';
import { View } from 'react-native';

import { getContactSupportFromOrder, getIsOrderPpaEnabled } from '#/core/featureFlags/selectors';
import { formatMoney } from '#/core/i18n/money';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getOrderPpaDocIds } from '../../actions';
import { headerFigures } from '../header/orderFigures';
import { OrderPage } from '../screen/OrderPage';
import { perOrder } from '../screen/perOrder';
import { shadow } from '../screen/styles';
import type { OrderScreenProps } from '../screen/types';
import { useOrderDetail } from '../screen/useOrderDetail';
import { OrderDetailContent } from './OrderDetailContent';
import { OrderDetailsHeader } from './OrderDetailsHeader';
import { useIsBackFromSheet } from './useIsBackFromSheet';

const Order = (props: OrderScreenProps) => {
  const { navigation, orderId } = props;
  const dispatch = useAppDispatch();
  const hasDocuments = useAppSelector(getIsOrderPpaEnabled);
  const detail = useOrderDetail(props, {
    shouldSkip: useIsBackFromSheet(navigation),
    hidesOptions: useAppSelector(getContactSupportFromOrder),
    describePayment: () => ({ paymentsRedesignEnabled: true, orderId }),
  });
  useEffect(() => {
    if (hasDocuments) dispatch(getOrderPpaDocIds(orderId));
  }, [dispatch, orderId, hasDocuments]);

  const { order, paymentSchedules, isPaid } = detail;
  return (
    <OrderPage detail={detail}>
      {order ? (
        <>
          <OrderDetailsHeader
            {...headerFigures(order, paymentSchedules)}
            orderAmount={formatMoney(order.orderAmount)}
            amountPaid={formatMoney(order.orderSummary?.paid ?? {})}
            paymentsNotFullPaidCount={detail.payablePaymentSchedules.length}
            orderPaid={isPaid}
          />
          <View style={[s.bg_white, s.br4, s.br__top, shadow]}>
            <OrderDetailContent
              order={order}
              orderId={orderId}
              ghostCardOrderDetails={detail.ghostCardOrderDetails}
              paymentSchedules={paymentSchedules}
              orderPaid={isPaid}
            />
          </View>
        </>
      ) : null}
    </OrderPage>
  );
};

export const OrderContainerNewV2 = perOrder(Order);
