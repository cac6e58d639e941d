import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';

export const openAddPromotion = (backTitle: string) => {
  amplitudeClient.logEvent('Clicked Enter Promo Code');
  NavigationService.navigate('addPromotion', { backTitle });
};
