/*
 * Logs the press before choosing where to go, so that it is counted on both paths: enrolled users
 * get their active offers, others the sheet for opting in.
 */
import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';

export const showAllActiveOffers = (isEnrolled: boolean, screenContext: string) => {
  amplitudeClient.logEventWithProps('Loyalty - Active offers Show All button - Pressed', {
    isEnrolled,
    screenContext,
  });
  if (isEnrolled) {
    NavigationService.navigate('loyaltyActiveOffers');
    return;
  }
  NavigationService.navigate('loyaltyOptInBottomSheet', {
    logParams: { currentScreen: 'Nuvra Hub', triggerContext: 'Active offers section' },
  });
};
