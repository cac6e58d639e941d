import { amplitudeClient } from '../analytics/facade';
import { NavigationService } from '../navigation/NavigationService';

export const openAddPromotion = (backTitle: string) => {
  amplitudeClient.logEvent('Clicked Enter Promo Code');
  NavigationService.navigate('addPromotion', { backTitle });
};
