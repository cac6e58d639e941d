import { t } from '../../../i18n/I18n';
import { LMText } from '../../../sharedComponents/text/LMText';
import { LMTitleText } from '../../../sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '../../../state/hooks';
import { s } from '../../../styles/tachyons';
import { orderChangePreferredBankAccount, orderChangePreferredCard } from '../../actions';
import { useOrder } from '../../hooks';
import { getOwingPaymentSchedules } from '../../selectors';
import { schedulesOfOrder } from '../../sliceReaders';
import type { OrderId } from '../../types';
import { ChooserPage } from '../chooser/ChooserPage';
import { OrderMethodChooser } from '../chooser/OrderMethodChooser';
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
    <ChooserPage>
      <LMTitleText>{t('payments.container.changePaymentMethod')}</LMTitleText>
      <LMText I18nId="payments.container.upcomingPayments" style={[s.f5, s.mt2, s.mb4]} />
      <OrderMethodChooser
        routeName="orderChangePaymentMethod"
        order={order}
        confirmAction={handleChangeOrderChangePreferredCard}
        buttonDisabledUntilSelectionChanges
      />
    </ChooserPage>
  );
};
