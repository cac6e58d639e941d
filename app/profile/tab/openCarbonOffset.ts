/*
 * Logs the tap before navigating; the highlights card and the profile row share it.
 */
import { amplitudeClient } from '../../analytics/facade';
import { NavigationService } from '../../navigation/NavigationService';

export const openCarbonOffset = () => {
  amplitudeClient.logEvent('Carbon Offset - Profile Click');
  NavigationService.navigate('carbonOffsetScreen');
};
