import { t } from '#/core/i18n/I18n';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { orderChangePreferredBankAccount, orderChangePreferredCard } from '../../actions';
import { useOrder } from '../../hooks';
import { getOwingPaymentSchedules } from '../../selectors';
import { schedulesOfOrder } from '../../sliceReaders';
import type { OrderId } from '../../types';
import { OrderMethodChooser } from '../chooser/OrderMethodChooser';
import { ChoiceHeading } from '../components/ChoiceHeading';
import type { PaymentMethodChoice } from '../types';

/** Picks the method that pays an order's instalments from now on. */
export const OrderChangePaymentMethod = ({ orderNumber }: { orderNumber: OrderId }) => {
  const dispatch = useAppDispatch();
  const order = useOrder(orderNumber);
  const owing = useAppSelector(getOwingPaymentSchedules);

  const handleChangeOrderChangePreferredCard = (choice: PaymentMethodChoice) =>
    dispatch(
      choice.isPayingWithBankAccount && choice.selectedBankAccountId !== null
        ? orderChangePreferredBankAccount(orderNumber, choice.selectedBankAccountId)
        : orderChangePreferredCard(
            orderNumber,
            choice.cardParams,
            choice.isNewCard,
            choice.isPayingWithApplePay,
            choice.isPayingWithTindlePay,
            schedulesOfOrder(owing, orderNumber),
          ),
    );

  return (
    <OrderMethodChooser
      routeName="orderChangePaymentMethod"
      order={order}
      confirmAction={handleChangeOrderChangePreferredCard}
      buttonDisabledUntilSelectionChanges
    >
      <ChoiceHeading
        title={t('payments.container.changePaymentMethod')}
        description={t('payments.container.upcomingPayments')}
      />
    </OrderMethodChooser>
  );
};
