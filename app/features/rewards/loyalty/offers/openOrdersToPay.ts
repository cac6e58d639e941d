import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';

/** Payments on time earn the points for the next offer. */
export const openOrdersToPay = () => {
  amplitudeClient.logEvent('Loyalty - Active offers - Make Payments button - Pressed');
  NavigationService.navigate('ordersManagement');
};
