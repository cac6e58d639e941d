import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { getInAppBrowserEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getStore } from '#/core/state/storeHolder';
import type { RootState } from '#/core/state/types';
import { isEligibleForGiftCardAndNotEnrolled } from '#/features/rewards/loyalty/selectors';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { getFavoriteStore } from '#/features/shopping/favorites/selectors';
import { openStoreInBrowser } from '#/features/shopping/stores/opening/openShopPages';
import { saveViewed } from '#/features/shopping/stores/opening/pressStore';
import { trackAndOpenStore } from '#/features/shopping/stores/opening/trackAndOpenStore';
import { getStoreSearchResultsCount } from '#/features/shopping/stores/selectors';
import type { StoreRecord } from '#/features/shopping/stores/types';
import { randomUUID } from '#/platform/security/randomUUID';
import { getCurrentSearch } from '../selectors';
import type { SponsoredStoreResult } from '../sponsored/types';
import type { SearchPlace } from '../types';
import type { StoreEntry } from './types';

const CONTEXT = 'search-preview';

/** What an ad doesn't know of its store. */
const UNKNOWN = { mainImage: '', featuredImage: '', hasLocations: false };

const asRecord = (entry: StoreEntry): StoreRecord => ({
  ...UNKNOWN,
  ...entry,
  merchantId: entry.merchantId ?? 0,
  isSingleUseCardStore: Boolean(entry.isSingleUseCardStore),
});

export const describeSponsoredTile = (
  state: RootState,
  ad: SponsoredStoreResult,
  position: number,
) => ({
  ...getCurrentSearch(state),
  shopUrl: ad.storeUrl,
  merchantName: ad.name,
  merchantId: ad.merchantId,
  isSingleUseCardStore: ad.isSingleUseCardStore,
  position,
  context: 'sponsored-search',
});

const openSponsored = (state: RootState, ad: SponsoredStoreResult, position: number) => {
  const sessionId = randomUUID();
  amplitudeClient.logEventWithProps(analyticsEventNames.SHOPDIRECTORY_STORE_CLICK, {
    ...describeSponsoredTile(state, ad, position),
    totalResults: getStoreSearchResultsCount(state),
    openedWithInAppBrowser: getInAppBrowserEnabled(state),
    type: 'tile',
    paid: true,
    adNetwork: ad.adNetwork,
    iab_token: sessionId,
  });
  if (ad.merchantId) openStoreInBrowser(ad, false, undefined, false, sessionId);
  else if (ad.storeUrl) {
    openLinkingURL({ url: ad.storeUrl, hideBrowserMenuAndControls: true, sessionId });
  }
};

export const pressStoreSuggestion = (entry: StoreEntry, position: number, place: SearchPlace) => {
  const state = getStore().getState();
  const store = asRecord(entry);
  const open = () =>
    trackAndOpenStore({
      item: store,
      position,
      context: CONTEXT,
      categoryName: CONTEXT,
      ...getCurrentSearch(state),
      totalResults: getStoreSearchResultsCount(state),
      inAppBrowserEnabled: getInAppBrowserEnabled(state),
      isInStore: false,
      isFavorite: Boolean(getFavoriteStore(store)(state)),
      sessionId: randomUUID(),
    });

  if (place === 'in-store') {
    saveViewed(store);
    NavigationService.navigate('lumoraCardInStoreMerchant', { store });
  } else if (isEligibleForGiftCardAndNotEnrolled(store.merchantId)(state)) {
    NavigationService.navigate('loyaltyOptInBottomSheet', {
      logParams: { currentScreen: CONTEXT, triggerContext: 'Gift card shop tile pressed' },
      doAfterClosing: open,
    });
  } else if ('sponsored' in entry) {
    openSponsored(state, entry, position);
  } else {
    saveViewed(store);
    open();
  }
};
