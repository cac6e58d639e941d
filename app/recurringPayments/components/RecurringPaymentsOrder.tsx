import dayjs from 'dayjs';
import { View } from 'react-native';

import { amplitudeClient } from '../../analytics/facade';
import { getMyLumoraTabEnabled } from '../../featureFlags/selectors';
import { dateFormatter } from '../../i18n/dateFormatter';
import { formatMoney } from '../../i18n/money';
import { NavigationService } from '../../navigation/NavigationService';
import { getDefaultMerchantName } from '../../orders/list/rows/merchantName';
import { MerchantRow } from '../../orders/list/rows/MerchantRow';
import { RowChevron } from '../../orders/list/rows/OrdersListRowV2';
import { PressableRow } from '../../orders/list/rows/PressableRow';
import { title } from '../../orders/orderHelpers';
import {
  getEnhancedPaymentSchedule,
  getUnpaidPaymentSchedule,
} from '../../orders/payment/paymentHelpers';
import { LMPaymentProgress, SIZES } from '../../sharedComponents/instalments/LMPaymentProgress';
import { LMPaymentProgressChecked } from '../../sharedComponents/instalments/LMPaymentProgressChecked';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';
import type { AgreementOrder } from '../types';

interface Props {
  order: AgreementOrder;
  onOpen: () => void;
}

export const RecurringPaymentsOrder = ({ order, onOpen }: Props) => {
  const isMyLumoraEnabled = useAppSelector(getMyLumoraTabEnabled);
  const instalments = getEnhancedPaymentSchedule(order.paymentSchedules ?? []);
  const unpaid = getUnpaidPaymentSchedule(instalments);
  const isPaid = unpaid.length === 0;
  const amount = isPaid ? order.orderAmount : order.orderSummary?.owed;

  const navigateToOrder = () => {
    onOpen();
    NavigationService.navigate('orderMain', {
      orderId: order.id,
      backTitle: title(order),
      isLumoraCardEnabled: false,
      isMyLumoraEnabled,
    });
    amplitudeClient.logEventWithProps('Orders - Order Row Selected', {
      store: order.merchantInfo?.name,
    });
  };

  return (
    <PressableRow onPress={navigateToOrder} testID={`agreementOrder-${order.id}`}>
      <MerchantRow
        logo={
          isPaid ? (
            <LMPaymentProgressChecked size={SIZES.SMALL} />
          ) : (
            <LMPaymentProgress
              size={SIZES.SMALL}
              index={instalments.length - unpaid.length}
              maxStep={instalments.length}
            />
          )
        }
        name={order.merchantInfo?.name ?? getDefaultMerchantName()}
        detail={
          <LMText style={[s.f7, s.lh_f8, s.gray40]}>
            {dateFormatter.formatAsOrderDate(dayjs(order.orderDate))}
          </LMText>
        }
      >
        <View style={s.aife}>
          {amount ? <LMText style={[s.f6, s.b]}>{formatMoney(amount)}</LMText> : null}
          <LMText
            I18nId={isPaid ? 'orders.ordersManagement.paid' : 'orders.ordersManagement.remaining'}
            style={[s.f7, isPaid ? s.secondary : s.gray40]}
          />
        </View>
        <RowChevron />
      </MerchantRow>
    </PressableRow>
  );
};
