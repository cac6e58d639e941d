import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { leadsTo } from '#/core/navigation/routeState';
import { showAlert } from '#/platform/system/alert';
import { forgetCard } from './keptCard';
import type { GhostCardBrowserParams } from './types';

/** The shop's page, and with it the way to use the card there, would be gone. */
export const askToLeaveShop = (merchantName: string, leave: () => void) => {
  const leaveCard = () => {
    void forgetCard();
    leave();
  };
  showAlert(t('ghostCard.browser.alert.close.title', { merchantName }), '', [
    { text: t('ghostCard.browser.alert.close.buttonCancel'), style: 'cancel' },
    { text: t('ghostCard.browser.alert.close.buttonOk'), onPress: leaveCard },
  ]);
};

/** Asks first where the way to the screen, or a fresh start without one, closes the browser of a live card. */
export const leaveLiveCard = (screen: string | undefined, go: () => void) => {
  const routes = NavigationService.openRoutes();
  const position = routes.findLastIndex(({ name }) => name === 'ghostCardBrowser');
  const browser = routes[position]?.params as GhostCardBrowserParams | undefined;
  const staysOpen = screen && !routes.slice(0, position + 1).some(route => leadsTo(route, screen));
  if (browser?.virtualCard && !staysOpen) askToLeaveShop(browser.merchant.name, go);
  else go();
};
