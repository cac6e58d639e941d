import { useEffect, useState } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { t } from '#/core/i18n/I18n';
import { ContainerLoader } from '#/core/sharedComponents/containers/ContainerLoader';
import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import {
  doConsumerLendingFullPaymentFlow,
  doConsumerLendingSinglePaymentFlow,
  getOrder,
  getOrderPaymentSchedules,
} from '../../actions';
import { useOrder } from '../../hooks';
import { getIsFetching } from '../../selectors';
import type { OrderRecord, PaymentScheduleRecord } from '../../types';
import { OrderMethodChooser } from '../chooser/OrderMethodChooser';
import { AmountNotLoaded } from '../monthlyPlan/AmountNotLoaded';
import { PaymentOptions } from '../monthlyPlan/PaymentOptions';
import { useConsumerLendingHelpers } from '../monthlyPlan/useConsumerLendingHelpers';
import type { PaymentMethodChoice } from '../types';
import { nameOfPayment } from './describeAmount';
import { OrderPaymentHeader } from './OrderPaymentHeader';
import { useAsCurrentOrder } from './useAsCurrentOrder';

interface Props {
  order: OrderRecord;
  paymentOption: PaymentOptions;
  /** Stands in for the next instalment. */
  paymentSchedule?: PaymentScheduleRecord;
  navigateFrom?: 'ORDER_DETAILS' | 'UPCOMING_PAYMENTS';
}

/** A down payment is not counted. */
const nameOfInstalment = (
  { installmentOrder }: PaymentScheduleRecord,
  { paymentUpFront }: OrderRecord,
) => {
  const position = installmentOrder - (paymentUpFront ? 1 : 0);
  return position > 0 ? nameOfPayment(position) : t('orders.installmentPayment.downPayment');
};

const Confirmation = ({ order: given, paymentOption, paymentSchedule, navigateFrom }: Props) => {
  const dispatch = useAppDispatch();
  const stored = useOrder(given.id) ?? given;
  const isFetching = useAppSelector(getIsFetching);
  useAsCurrentOrder(given.id);

  // What was confirmed stays on show. The store moves on to the instalment after it, which another press must not pay.
  const [confirmed, setConfirmed] = useState<{
    order: OrderRecord;
    instalment?: PaymentScheduleRecord;
  }>();
  const order = confirmed?.order ?? stored;
  const { nextDueInstalment, moneyAmountInString, isAmountKnown } = useConsumerLendingHelpers(
    order,
    confirmed?.instalment ?? paymentSchedule,
  );
  const isNext = paymentOption === PaymentOptions.nextPayment;
  const instalment = isNext ? nextDueInstalment : undefined;
  const isKnown = isAmountKnown(paymentOption);

  const loadAmount = () =>
    dispatch(isNext ? getOrderPaymentSchedules(order.id) : getOrder(order.id));
  const onOpen = useEffectEvent(() => {
    if (!isKnown) loadAmount();
  });
  useEffect(() => onOpen(), []);

  const onOrderPayment = ({
    cardParams,
    isNewCard,
    isPayingWithApplePay,
    isPayingWithTindlePay,
  }: PaymentMethodChoice) => {
    const method = [cardParams, isNewCard, isPayingWithApplePay, isPayingWithTindlePay] as const;
    setConfirmed({ order, instalment });
    amplitudeClient.logEventWithProps('Viewed Order Payment Success', {
      paymentType: order.paymentType,
    });
    if (!isNext) dispatch(doConsumerLendingFullPaymentFlow(...method, order.id));
    else if (instalment)
      dispatch(doConsumerLendingSinglePaymentFlow(...method, instalment, order.id));
  };

  const whileUnknown = isFetching ? <ContainerLoader /> : <AmountNotLoaded onPress={loadAmount} />;
  const header = (
    <OrderPaymentHeader
      paymentInstallment={instalment ? nameOfInstalment(instalment, order) : nameOfPayment()}
      paymentTotal={moneyAmountInString(paymentOption)}
    />
  );
  return isKnown ? (
    <OrderMethodChooser
      routeName="orderConsumerLendingPayment"
      navigateFrom={navigateFrom}
      order={stored}
      confirmAction={onOrderPayment}
      showApplePayPayNow
    >
      {header}
    </OrderMethodChooser>
  ) : (
    <StepPage>
      {header}
      {whileUnknown}
    </StepPage>
  );
};

/** The last step of a payment on a monthly plan. An open screen is reused for the next payment, which starts anew. */
export const OrderPaymentConsumerLendingContainer = (props: Props) => (
  <Confirmation
    key={[props.order.id, props.paymentOption, props.paymentSchedule?.id].join()}
    {...props}
  />
);
