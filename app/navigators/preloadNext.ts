import type { ScreenName } from '../navigation/routeParams';
import { preloadScreens } from './screens';

/** Where most consumers go from a screen. */
const NEXT_SCREENS: Partial<Record<string, ScreenName[]>> = {
  onboarding: ['login'],
  launchRoot: ['login'],
  login: ['shopDirectory'],
  shopDirectory: ['myLumoraScreen', 'ordersManagement', 'walletTab', 'loyalty'],
};

/** Fetches the scripts of the screens that most likely follow while the consumer looks at this one. */
export const preloadNext = (screen: string) => preloadScreens(...(NEXT_SCREENS[screen] ?? []));
