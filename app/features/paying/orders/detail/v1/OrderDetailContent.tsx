import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { PaymentType } from '../../orderEnums';
import { title } from '../../orderHelpers';
import { OrderPaymentScheduleList } from '../../schedule/list/OrderPaymentScheduleList';
import { OrderPaymentScheduleLine } from '../../schedule/timeline/OrderPaymentScheduleLine';
import {
  AutoPaySection,
  FailureSection,
  GhostCardWarning,
  Heading,
  LoanSection,
  WithoutSchedules,
} from '../screen/sections';
import type { OrderContentProps } from '../screen/types';
import { GhostCardOrderDetailsContainer } from '../singleUseCard/GhostCardOrderDetailsContainer';
import { OrderBanners } from './OrderBanners';
import { OrderContainerReceipt } from './OrderContainerReceipt';
import { OrderPaymentMethodInfo } from './OrderPaymentMethodInfo';

export const OrderDetailContent = ({
  order,
  orderId,
  ghostCardOrderDetails,
  paymentSchedules,
  orderPaid,
}: OrderContentProps) => {
  if (paymentSchedules.length === 0) return <WithoutSchedules orderId={orderId} />;
  return (
    <>
      {ghostCardOrderDetails ? <GhostCardOrderDetailsContainer {...ghostCardOrderDetails} /> : null}
      <View style={[s.mh3, s.mt3]}>
        <OrderPaymentMethodInfo
          key={order.token}
          paymentMethod={order.orderPayment}
          orderTitle={title(order)}
          orderId={orderId}
          orderPaid={orderPaid}
        />
      </View>
      <AutoPaySection order={order} />
      <View style={[s.mh3, s.mt3]}>
        {order.paymentType === PaymentType.PCL ? (
          <OrderPaymentScheduleLine order={order} />
        ) : (
          <OrderPaymentScheduleList
            paymentSchedules={paymentSchedules}
            paymentUpFront={order.paymentUpFront}
            paymentInterval={order.paymentInterval}
          />
        )}
      </View>
      <OrderBanners order={order} paymentSchedules={paymentSchedules} />
      <LoanSection order={order} />
      <Heading id="orders.orderDetail.orderDetails" style={[s.mh3, s.mt3]} />
      <FailureSection />
      <GhostCardWarning order={order} />
      <View style={[s.ma3, s.mb4]}>
        <OrderContainerReceipt order={order} />
      </View>
    </>
  );
};
