import { analyticsEventNames as events } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/state/hooks';
import { openMapsApp } from '#/features/inStore/locations/openMapsApp';
import { openLinkingURL } from '#/features/service/links/openUrl';
import type { StoreRecord } from '#/features/shopping/stores/types';
import { randomUUID } from '#/platform/security/randomUUID';
import { getIsLumoraCardAdded } from '../../selectors';
import type { OnLocationPressed } from './types';

export const useMerchantPresses = (
  store: StoreRecord,
  mainAddress: string | undefined,
  isServicesMode: boolean,
) => {
  const isInStoreSetup = useAppSelector(getIsLumoraCardAdded);
  const merchant = {
    merchantName: store.name,
    merchantID: store.merchantId,
    fullAddress: mainAddress,
  };

  const onPayInStorePressed = () => {
    amplitudeClient.logEventWithProps(events.READY_TO_PAY_CARD_CLICK, {
      context: isServicesMode ? 'card-tab-merchant-bottom-nav' : 'card-tab-merchant',
      ...merchant,
    });
    NavigationService.navigate('lumoraCardInStoreCheckout');
  };

  const onLocationPressed: OnLocationPressed = (latitude, longitude, merchantName, fullAddress) => {
    amplitudeClient.logEventWithProps(events.ADDRESS_STORE_CLICK, {
      ...merchant,
      merchantName,
      fullAddress,
      isInStoreSetup,
    });
    openMapsApp(latitude, longitude, merchantName);
  };

  const openWebsite = (event: string) => {
    if (!store.storeUrl) return;
    const sessionId = randomUUID();
    amplitudeClient.logEventWithProps(event, { ...merchant, isInStoreSetup, iab_token: sessionId });
    openLinkingURL({
      url: store.storeUrl,
      storeId: store.id,
      storeName: store.name,
      merchantId: store.merchantId,
      sessionId,
      forceExternalBrowser: store.inStoreOnly,
    });
  };

  return {
    onPayInStorePressed,
    onLocationPressed,
    onWebsitePressed: () => openWebsite(events.MERCHANT_PAGE_WEBSITE_CLICK),
    onBookOnlinePressed: () => openWebsite(events.MERCHANT_BOOK_ONLINE_CLICK),
  };
};
