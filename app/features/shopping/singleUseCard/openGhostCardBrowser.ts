import { Keyboard } from 'react-native';

import { getGhostCardMerchantConfigs } from '#/core/featureFlags/fieldSelectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getStore } from '#/core/state/storeHolder';
import { isValidURL } from '#/features/service/links/addresses/urlText';
import { recordError } from '#/platform/measuring/crashLog';
import { leaveLiveCard } from './leaveLiveCard';
import { extractGhostCardMerchantConfig, type GhostCardMerchant } from './merchant';

const open = (merchant: GhostCardMerchant, replace: boolean, sessionId?: string) => {
  Keyboard.dismiss();
  merchant.config ??= extractGhostCardMerchantConfig(
    merchant.shopDirectoryMerchantId,
    getGhostCardMerchantConfigs(getStore().getState()),
  );
  const params = { merchant, sessionId };
  if (replace) NavigationService.navigateReplace({ routeName: 'ghostCardBrowser', params });
  else
    leaveLiveCard('ghostCardBrowser', () => NavigationService.navigate('ghostCardBrowser', params));
};

/** The browser that pays with a single-use card. */
export const openGhostCardBrowser = (
  merchant: GhostCardMerchant,
  replace = false,
  sessionId?: string,
): undefined => {
  // Advertisers and editors write some of the addresses.
  if (!isValidURL(merchant.url)) return;
  // A caller may still close the screen that the store stood on.
  Promise.resolve()
    .then(() => open(merchant, replace, sessionId))
    .catch(recordError);
};
