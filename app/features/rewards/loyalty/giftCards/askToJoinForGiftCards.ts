/*
 * Opens the sheet to join, and passes on the screen it was asked from for the logs.
 */
import { NavigationService } from '#/core/navigation/NavigationService';

export const askToJoinForGiftCards = (screenContext: string) =>
  NavigationService.navigate('loyaltyOptInBottomSheet', {
    logParams: { currentScreen: screenContext, triggerContext: 'Gift card carousel' },
  });
