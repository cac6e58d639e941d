import { useEffect } from 'react';

import { getIsOrderPpaEnabled, getMyLumoraTabEnabled } from '#/core/featureFlags/selectors';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { formatMoney } from '#/core/i18n/money';
import { useAppSelector } from '#/core/state/hooks';
import { title } from '../../orderHelpers';
import { getIsFetching } from '../../selectors';
import { headerFigures } from '../header/orderFigures';
import { OrderPage } from '../screen/OrderPage';
import { perOrder } from '../screen/perOrder';
import type { OrderScreenProps } from '../screen/types';
import { useOrderDetail } from '../screen/useOrderDetail';
import { OrderDetailContent } from './OrderDetailContent';
import { OrderDetailsHeader } from './OrderDetailsHeader';

const Order = (props: OrderScreenProps) => {
  const { navigation, orderId, backTitle } = props;
  const isFetching = useAppSelector(getIsFetching);
  const hasAccountTab = useAppSelector(getMyLumoraTabEnabled);
  const detail = useOrderDetail(props, {
    // From a link it would be a text.
    isKnownPaid: props.orderPaid === true,
    withDocuments: useAppSelector(getIsOrderPpaEnabled),
    describePayment: ({ paymentType }) => ({ paymentType }),
  });
  const { order, paymentSchedules, isPaid } = detail;

  const orderTitle = title(order);
  useEffect(() => {
    if (orderTitle && !isFetching && backTitle !== orderTitle) {
      navigation.setParams({ backTitle: orderTitle, orderPaid: isPaid });
    }
  }, [navigation, orderTitle, isFetching, backTitle, isPaid]);

  return (
    <OrderPage detail={detail} hasEndSpace={!hasAccountTab}>
      {order ? (
        <>
          <OrderDetailsHeader
            {...headerFigures(order, paymentSchedules)}
            orderAmount={formatMoney(order.orderSummary?.orderAmountAfterRefund ?? {})}
            orderDate={dateFormatter.formatAsOrderDate(order.orderDate)}
            orderPaid={isPaid}
          />
          <OrderDetailContent
            order={order}
            orderId={orderId}
            ghostCardOrderDetails={detail.ghostCardOrderDetails}
            paymentSchedules={paymentSchedules}
            orderPaid={isPaid}
          />
        </>
      ) : null}
    </OrderPage>
  );
};

export const OrderContainerNew = perOrder(Order);
