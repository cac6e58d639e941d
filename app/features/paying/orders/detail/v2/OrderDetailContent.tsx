import { View } from 'react-native';

import { getContactSupportFromOrder } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { owesNothing, title } from '../../orderHelpers';
import { OrderPaymentScheduleLine } from '../../schedule/timeline/OrderPaymentScheduleLine';
import {
  AutoPaySection,
  FailureSection,
  GhostCardWarning,
  Heading,
  LoanSection,
  WithoutSchedules,
} from '../screen/sections';
import { rounded } from '../screen/styles';
import type { OrderContentProps } from '../screen/types';
import { GhostCardOrderDetailsContainer } from '../singleUseCard/GhostCardOrderDetailsContainer';
import { Band } from './Band';
import { OrderBanners } from './OrderBanners';
import { OrderContainerReceipt } from './OrderContainerReceipt';
import { OrderPaymentMethodInfo } from './OrderPaymentMethodInfo';

const helpButton = { minWidth: 96, ...rounded };

export const OrderDetailContent = ({
  order,
  orderId,
  ghostCardOrderDetails,
  paymentSchedules,
  orderPaid,
}: OrderContentProps) => {
  const offersHelp = useAppSelector(getContactSupportFromOrder);
  if (paymentSchedules.length === 0) {
    return (
      <WithoutSchedules orderId={orderId}>
        <LMHorizontalLoader width="auto" height={sizes.h6} style={[s.ma3, rounded]} />
      </WithoutSchedules>
    );
  }
  const openMenu = () =>
    NavigationService.navigate('orderOptionsBottomSheetNewV2', { paid: owesNothing(order) });
  return (
    <>
      {ghostCardOrderDetails ? <GhostCardOrderDetailsContainer {...ghostCardOrderDetails} /> : null}
      <View style={[s.ph3, s.pv3, s.mv2]}>
        <OrderPaymentScheduleLine order={order} headingStyle={s.f4} />
      </View>
      <Band />
      <View style={s.pv3}>
        <View style={s.mh3}>
          <OrderPaymentMethodInfo
            key={order.token}
            paymentMethod={order.orderPayment}
            orderTitle={title(order)}
            orderId={orderId}
            orderPaid={orderPaid}
          />
        </View>
        <AutoPaySection order={order} />
      </View>
      <Band />
      <OrderBanners order={order} paymentSchedules={paymentSchedules} />
      <LoanSection order={order} headingStyle={s.f4} />
      <View style={[s.flx_row, s.aic, s.jcsb, s.mh3, s.mt3]}>
        <Heading id="orders.orderDetail.orderDetails" style={[s.f4, s.flx_i, s.mr2]} />
        {offersHelp ? (
          <LMButton
            small
            semiRounded
            type="transparent-dark"
            I18nId="orders.orderDetails.getHelp"
            onPress={openMenu}
            style={helpButton}
            testID="orderOptionsButtonNew"
          />
        ) : null}
      </View>
      <FailureSection />
      <GhostCardWarning order={order} />
      <OrderContainerReceipt order={order} />
    </>
  );
};
