import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { AmountPage } from '../components/AmountPage';
import { type AmountChoiceProps, confirmText, openConfirmation, totalOf } from './chosenTotal';
import { type AmountOption, InstallmentPaymentV2 } from './InstallmentPaymentV2';
import { useChoiceAmong } from './useChoiceAmong';

/** What to pay of a pay-in-four order, as three options. */
export const OrderInstallmentPaymentContainerV2 = ({
  order,
  paymentSchedule,
}: AmountChoiceProps) => {
  const [option, setOption] = useChoiceAmong<AmountOption>(
    paymentSchedule,
    paymentSchedule.length > 0 ? 'nextPayment' : 'customAmount',
  );
  const chosen = {
    nextPayment: paymentSchedule.slice(0, 1),
    totalLeft: paymentSchedule,
    customAmount: [],
  }[option];
  const amount = totalOf(chosen);
  const orderId = order.id;

  const confirm = () => {
    if (chosen.length > 0) {
      openConfirmation(order, chosen, 'ORDER_DETAILS');
      amplitudeClient.logEventWithProps('Custom payment made', {
        numberOfInstalments: chosen.length,
        orderId,
        amount,
      });
    } else {
      NavigationService.navigate('customPaymentBottomSheet', { order });
      amplitudeClient.logEventWithProps('Custom Payment - custom amount entered', { orderId });
    }
  };

  return (
    <AmountPage
      buttonText={
        chosen.length > 0 ? confirmText(order, amount) : t('cards.paymentContainer.continue')
      }
      onConfirm={confirm}
    >
      <InstallmentPaymentV2
        title={t('orders.selectPaymentAmount')}
        unpaidPaymentSchedules={paymentSchedule}
        option={option}
        onOptionChosen={setOption}
      />
    </AmountPage>
  );
};
