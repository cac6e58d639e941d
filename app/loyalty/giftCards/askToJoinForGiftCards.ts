import { NavigationService } from '../../navigation/NavigationService';

export const askToJoinForGiftCards = (screenContext: string) =>
  NavigationService.navigate('loyaltyOptInBottomSheet', {
    logParams: { currentScreen: screenContext, triggerContext: 'Gift card carousel' },
  });
