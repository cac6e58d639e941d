import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';

export const openCarbonOffset = () => {
  amplitudeClient.logEvent('Carbon Offset - Profile Click');
  NavigationService.navigate('carbonOffsetScreen');
};
