import AsyncStorage from '@react-native-async-storage/async-storage';

import { NavigationService } from '#/core/navigation/NavigationService';

export const CREDIT_CHECK_USER_CONSENT = '@Lumora:creditCheckUserConsent';

export type ConsentChannel = 'MOBILE_LOGIN' | 'MOBILE_SHOP' | 'MOBILE_SUP_STORE_CLICK';

export const getUserHasConsentedLocal = (): Promise<boolean> =>
  AsyncStorage.getItem(CREDIT_CHECK_USER_CONSENT).then(
    time => time !== null,
    () => false,
  );

/** The sheet runs `doAfterClosing` only once the consumer has consented. */
export const forceCreditConsentBeforeViewingStore = (
  required: boolean,
  store: { isSingleUseCardStore?: boolean },
  doAfterClosing: () => void,
  logParams?: { currentScreen?: string },
): void => {
  if (!required) {
    doAfterClosing();
    return;
  }
  NavigationService.navigate('creditCheckShopTileBottomSheet', {
    channel: store.isSingleUseCardStore ? 'MOBILE_SUP_STORE_CLICK' : 'MOBILE_SHOP',
    doAfterClosing,
    logParams: { triggerContext: 'Credit check shop tile pressed', ...logParams },
  });
};
