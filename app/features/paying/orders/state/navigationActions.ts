import { navigate } from '#/core/navigation/actions';
import type { ParamsArgument, RouteName } from '#/core/navigation/routeParams';

// For `NavigationService.dispatch`. Sent to the store, they open nothing.

const navigateTo =
  <Name extends RouteName>(name: Name) =>
  (...params: ParamsArgument<Name>) =>
    navigate(name, ...params);

export const navigateToOrderMain = navigateTo('orderMain');
export const navigateToOrderInstallmentPayment = navigateTo('orderInstallmentPayment');
export const navigateToOrderInstallmentConsumerLendingPayment = navigateTo(
  'orderInstallmentConsumerLendingPayment',
);
export const navigateToOrderPayment = navigateTo('orderPaymentMain');
export const navigateToOrderConsumerLendingPayment = navigateTo('orderConsumerLendingPayment');
