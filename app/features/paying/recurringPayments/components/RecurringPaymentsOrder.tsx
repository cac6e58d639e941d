import dayjs from 'dayjs';
import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { getMyLumoraTabEnabled } from '#/core/featureFlags/selectors';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { formatMoney } from '#/core/i18n/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMPaymentProgress, SIZES } from '#/core/sharedComponents/instalments/LMPaymentProgress';
import { LMPaymentProgressChecked } from '#/core/sharedComponents/instalments/LMPaymentProgressChecked';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getDefaultMerchantName } from '#/features/paying/orders/list/rows/merchantName';
import { MerchantRow } from '#/features/paying/orders/list/rows/MerchantRow';
import { PressableRow } from '#/features/paying/orders/list/rows/PressableRow';
import { RowChevron } from '#/features/paying/orders/list/rows/RowChevron';
import { title } from '#/features/paying/orders/orderHelpers';
import {
  getEnhancedPaymentSchedule,
  getUnpaidPaymentSchedule,
} from '#/features/paying/orders/payment/paymentHelpers';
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
