import { afterInteractions } from '#/core/helpers/afterInteractions';
import { warmUpMoney } from '#/core/i18n/money';
import type { ScreenName } from '#/core/navigation/routeParams';
import { preloadScreens } from './screens';
import { getTabs } from './tabs/lazyTabs';

/** Where most consumers go from a screen. */
const NEXT_SCREENS: Partial<Record<string, ScreenName[]>> = {
  onboarding: ['login'],
  launchRoot: ['login'],
  shopDirectory: ['myLumoraScreen', 'ordersManagement', 'lumoraCardInStore', 'loyalty'],
};

/** The scripts between a log-in and the feed, which would else be fetched one after the other. */
export const preloadWayToFeed = () => {
  void getTabs.preload?.();
  preloadScreens('shopDirectory');
  // The request for the feed tries again.
  import('#/core/requests/kestro/clients/shopServiceClients').catch(() => {});
};

/** Fetches the scripts of the screens that most likely follow while the consumer looks at this one. */
export const preloadNext = (screen: string) => {
  if (screen === 'login') preloadWayToFeed();
  if (screen === 'shopDirectory') afterInteractions(warmUpMoney);
  preloadScreens(...(NEXT_SCREENS[screen] ?? []));
};
