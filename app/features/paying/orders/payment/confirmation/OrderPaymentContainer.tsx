import { amplitudeClient } from '#/core/analytics/facade';
import { formatMoney } from '#/core/i18n/money';
import { useAppDispatch } from '#/core/state/hooks';
import { doOrderBankAccountPaymentFlow, doOrderCardPaymentFlow } from '../../actions';
import { useOrder } from '../../hooks';
import type { OrderRecord } from '../../types';
import { OrderMethodChooser } from '../chooser/OrderMethodChooser';
import { getSelectPaymentAmountType } from '../paymentHelpers';
import type { PaymentMethodChoice } from '../types';
import { type ChosenAmount, describeAmount } from './describeAmount';
import { OrderPaymentHeader } from './OrderPaymentHeader';
import { useAsCurrentOrder } from './useAsCurrentOrder';

type Props = ChosenAmount & {
  order: OrderRecord;
  navigateFrom?: 'ORDER_DETAILS' | 'UPCOMING_PAYMENTS';
};

/** The last step of a payment on a pay-in-four order: how much, and with what. */
export const OrderPaymentContainer = (props: Props) => {
  const { paymentType, paymentSchedule, navigateFrom } = props;
  const dispatch = useAppDispatch();
  const order = useOrder(props.order.id) ?? props.order;
  useAsCurrentOrder(order.id);

  const { total, name, payload } = describeAmount(props, order.id);
  const paymentTotal = formatMoney(total);

  const onOrderPayment = (choice: PaymentMethodChoice) => {
    const {
      cardParams,
      isNewCard,
      isPayingWithApplePay,
      isPayingWithTindlePay,
      selectedBankAccountId,
    } = choice;
    dispatch(
      choice.isPayingWithBankAccount && selectedBankAccountId !== null
        ? doOrderBankAccountPaymentFlow(
            paymentType,
            payload,
            order.id,
            paymentTotal,
            selectedBankAccountId,
          )
        : doOrderCardPaymentFlow(
            cardParams,
            isNewCard,
            isPayingWithApplePay,
            isPayingWithTindlePay,
            paymentType,
            payload,
            order.id,
          ),
    );
    if (paymentType) {
      amplitudeClient.logEventWithProps('Click Submit Payment', {
        type: getSelectPaymentAmountType(paymentType, paymentSchedule),
      });
    }
  };

  return (
    <OrderMethodChooser
      routeName="orderPaymentMain"
      navigateFrom={navigateFrom}
      order={order}
      confirmAction={onOrderPayment}
      showApplePayPayNow
    >
      <OrderPaymentHeader paymentInstallment={name} paymentTotal={paymentTotal} />
    </OrderMethodChooser>
  );
};
