/*
 * Offers a return where the order's payment type allows one. A press logs the event and then
 * navigates by channel: returnMoneyOrder takes no params, while returnOrder is given the order.
 */
import { amplitudeClient } from '#/core/analytics/facade';
import { getReturnOrderForConsumerLendingEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { OrderChannel } from '../../orderEnums';
import { isOptionEnabledForPaymentType } from '../../orderHelpers';
import type { OrderProps } from './Section';

/** Shows whatever the order's state: the screens of a return decide what can be done. */
export const ReturnButton = ({ order }: OrderProps) => {
  // Read from the store before the early return, as a hook must be, and left to the helper to
  // weigh against the payment type.
  const forMonthlyPlan = useAppSelector(getReturnOrderForConsumerLendingEnabled);
  if (!isOptionEnabledForPaymentType(order, forMonthlyPlan, true)) return null;

  const startReturn = () => {
    // Logged before navigating, so the context is the route the button was pressed on and not the
    // one it opens. With no current route the context is undefined.
    amplitudeClient.logEventWithProps('Order - Returning order - V2', {
      context: NavigationService.currentRoute()?.name,
    });
    if (order.channel === OrderChannel.MONEY) NavigationService.navigate('returnMoneyOrder');
    else NavigationService.navigate('returnOrder', { order });
  };
  return (
    <LMButton
      small
      semiRounded
      type="primary-dark"
      I18nId="orders.orderDetails.returnOrder"
      onPress={startReturn}
      style={[s.asfs, s.mt3, s.mb1]}
      testID="returnOrderButton"
    />
  );
};
