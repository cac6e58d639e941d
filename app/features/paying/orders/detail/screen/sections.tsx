import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { LMMessage } from '#/core/sharedComponents/panels/LMMessage';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { HasFailed } from '#/core/state/loading/selectors';
import { s } from '#/core/styles/tachyons';
import { getOrderPaymentSchedules, ORDER_PAYMENT_SCHEDULES_REQUEST } from '../../actions';
import { PaymentType } from '../../orderEnums';
import { isGhostCardOrder } from '../../orderHelpers';
import { PaymentFailureModal } from '../../payment/components/PaymentFailureModal';
import { OrderLoanDetails } from '../../schedule/loan/OrderLoanDetails';
import type { OrderId, OrderRecord } from '../../types';
import { AutoPayBanner } from '../banners/AutoPayBanner';

// The sections that both generations place, each of which knows when it shows.

interface Props {
  order: OrderRecord;
}

export const Heading = ({ id, style }: { id: string; style?: StyleProp<TextStyle> }) => (
  <LMText I18nId={id} accessibilityRole="header" style={[s.b, s.f5, style]} />
);

/** Stands where the instalments are missing. Its children show until they have failed to load. */
export const WithoutSchedules = ({
  orderId,
  children,
}: PropsWithChildren<{ orderId: OrderId }>) => {
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector(state => HasFailed(state, ORDER_PAYMENT_SCHEDULES_REQUEST));
  if (!hasFailed) return children;
  return <LMDefaultErrorCard onPress={() => dispatch(getOrderPaymentSchedules(orderId))} />;
};

export const AutoPaySection = ({ order }: Props) =>
  order.paymentType === PaymentType.PCL && order.autopayDisabled ? (
    <View style={[s.mh3, s.mt3]}>
      <AutoPayBanner order={order} />
    </View>
  ) : null;

export const LoanSection = ({
  order,
  headingStyle,
}: Props & { headingStyle?: StyleProp<TextStyle> }) =>
  order.paymentType === PaymentType.PCL ? (
    <View style={[s.mh3, s.mt3]}>
      <Heading id="orders.orderDetail.loanDetails.title" style={[s.mb3, headingStyle]} />
      <OrderLoanDetails order={order} />
    </View>
  ) : null;

/** The screens above this one show a failure themselves. */
export const FailureSection = () => {
  const isFocused = useIsFocused();
  const message = useAppSelector(({ order }) => order.showFailureModal && order.errorMessage);
  return isFocused && message ? <PaymentFailureModal modalErrorText={message} /> : null;
};

export const GhostCardWarning = ({ order }: Props) =>
  isGhostCardOrder(order) ? (
    <LMMessage
      emphasis
      message={t('orders.orderDetails.ghostCardWarningLabel')}
      style={[s.mh3, s.mt3]}
    />
  ) : null;
