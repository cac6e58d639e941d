import { useState } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { navigateToOrderConsumerLendingPayment } from '../../actions';
import { useOrder, useOrderPaymentSchedules } from '../../hooks';
import { title } from '../../orderHelpers';
import type { OrderId } from '../../types';
import { AmountPage } from '../components/AmountPage';
import { AmountNotLoaded } from './AmountNotLoaded';
import { FinalInstallmentConsumerLending } from './FinalInstallmentConsumerLending';
import { InstallmentConsumerLending } from './InstallmentConsumerLending';
import { PaymentOptions } from './PaymentOptions';
import { useConsumerLendingHelpers } from './useConsumerLendingHelpers';
import { usePayoutRequest } from './usePayoutRequest';

interface Props {
  orderId: OrderId;
}

const Choice = ({ orderId }: Props) => {
  const order = useOrder(orderId);
  const { payablePaymentSchedules } = useOrderPaymentSchedules(order?.id);
  const { moneyAmountInString, isAmountKnown } = useConsumerLendingHelpers(order);
  const payout = usePayoutRequest(orderId);
  const [checked, setChecked] = useState<PaymentOptions>(PaymentOptions.nextPayment);

  const isFinal = payablePaymentSchedules.some(
    held => held.isInstallmentLastAndOwed || held.installmentLastAndOwed,
  );
  const paymentOption = isFinal ? PaymentOptions.remainingBalance : checked;
  const hasPayout = payout.hasSucceeded && Boolean(order?.loan?.payoutAmount);
  const canConfirm =
    isAmountKnown(paymentOption) && (paymentOption === PaymentOptions.nextPayment || hasPayout);

  const confirm = () => {
    if (!order) return;
    NavigationService.dispatch(
      navigateToOrderConsumerLendingPayment({ backTitle: title(order), order, paymentOption }),
    );
    amplitudeClient.logEventWithProps('Consumer Lending Installments Payment', {
      installment: paymentOption,
    });
  };

  return (
    <AmountPage
      buttonText={t('orders.confirmAmountMoney', { amount: moneyAmountInString(paymentOption) })}
      disabled={!canConfirm}
      onConfirm={confirm}
    >
      {isFinal ? (
        <FinalInstallmentConsumerLending order={order} moneyAmountInString={moneyAmountInString} />
      ) : (
        <InstallmentConsumerLending
          title={t('orders.selectPaymentAmount')}
          order={order}
          checkedInstallment={paymentOption}
          setCheckedInstallment={setChecked}
          moneyAmountInString={moneyAmountInString}
        />
      )}
      {payout.isLoading || hasPayout ? null : <AmountNotLoaded onPress={payout.askAgain} />}
    </AmountPage>
  );
};

/** What to pay of a monthly plan. An open screen is reused for the next plan, which starts at its next instalment. */
export const OrderInstallmentConsumerLendingContainer = ({ orderId }: Props) => (
  <Choice key={orderId} orderId={orderId} />
);
