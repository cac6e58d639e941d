import { Keyboard } from 'react-native';

import { getGhostCardMerchantConfigs } from '#/core/featureFlags/fieldSelectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getStore } from '#/core/state/storeHolder';
import { recordError } from '#/platform/measuring/crashLog';
import { canOpenURL } from '#/platform/system/linking';
import { leaveLiveCard } from './leaveLiveCard';
import { extractGhostCardMerchantConfig, type GhostCardMerchant } from './merchant';

const open = async (merchant: GhostCardMerchant, replace: boolean, sessionId?: string) => {
  if (!(await canOpenURL(merchant.url))) return;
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
  open(merchant, replace, sessionId).catch(recordError);
};
