import { NavigationService } from '#/core/navigation/NavigationService';
import { getStore } from '#/core/state/storeHolder';
import {
  getOrderPaymentSchedules,
  navigateToOrderInstallmentConsumerLendingPayment,
  navigateToOrderInstallmentPayment,
  navigateToOrderMain,
} from '../../actions';
import { PaymentType } from '../../orderEnums';
import { title } from '../../orderHelpers';
import { getOverdueTarget } from '../selectors';

export const onPayOverdueOrder = () => {
  const store = getStore();
  const target = getOverdueTarget(store.getState());
  if (!target) return;
  const { firstOverdueOrderItem: order, firstOverduePaymentSchedule: paymentSchedule } = target;
  const backTitle = title(order);
  const orderId = order.id;
  // It must not become the current order: the choice of an amount wouldn't clear it.
  store.dispatch({ ...getOrderPaymentSchedules(orderId), inBackground: true });

  if (paymentSchedule.length === 0) {
    // All that is owed is on its way from a bank: there is nothing to choose.
    NavigationService.dispatch(navigateToOrderMain({ backTitle, orderId }));
  } else if (order.paymentType === PaymentType.PBI) {
    NavigationService.dispatch(
      navigateToOrderInstallmentPayment({ backTitle, order, paymentSchedule }),
    );
  } else if (order.paymentType === PaymentType.PCL) {
    NavigationService.dispatch(
      navigateToOrderInstallmentConsumerLendingPayment({ backTitle, orderId }),
    );
  }
};
