import { NavigationService } from '#/core/navigation/NavigationService';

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
