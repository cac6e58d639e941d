import { getIsStoreFrontEnabled } from '#/core/featureFlags/merchantSelectors';
import {
  getInAppBrowserEnabled,
  getShopRecentlyViewedItemsEnabled,
} from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getStore } from '#/core/state/storeHolder';
import { getIsGuestModeActive } from '#/features/comingIn/auth/selectors';
import { SHOP_FAVORITE } from '#/features/shopping/favorites/constants';
import { getFavoriteStoreWithStoreID } from '#/features/shopping/favorites/selectors';
import type { FeedStoreRecord } from '#/features/shopping/feed/types';
import { saveShopItemViewed } from '#/features/shopping/search/actions';
import { getHttpCorrelationId, getSearchQuery } from '#/features/shopping/search/selectors';
import { randomUUID } from '#/platform/security/randomUUID';
import type { StoreRecord } from '../types';
import { askBeforeOpening, passCreditCheck } from './askBeforeOpening';
import { openInStoreMerchant } from './openInStoreMerchant';
import { openFeedStoreInBrowser } from './openShopPages';
import { logOutgoingLink, logStoreClick, trackAndGetAdsTrackingEvents } from './storeEvents';
import { factsOfFeedStore, factsOfStore } from './storeFacts';
import { type StoreOpening, trackAndOpenStore } from './trackAndOpenStore';

/** Where a card or tile stands. */
type StorePlace = Pick<
  StoreOpening,
  'position' | 'context' | 'categoryName' | 'totalResults' | 'pageTitle' | 'isInStore'
>;

export type TileKind = 'tile' | 'miniTile';

// The state is read at the press: no card is drawn again for a letter typed into the search.
const getState = () => getStore().getState();

const isFavorite = (storeId: string) => Boolean(getFavoriteStoreWithStoreID(storeId)(getState()));

export const saveViewed = (store: StoreRecord | FeedStoreRecord) => {
  if (getShopRecentlyViewedItemsEnabled(getState())) {
    getStore().dispatch(saveShopItemViewed(store, SHOP_FAVORITE));
  }
};

/** The three sizes of card behave alike. */
export const pressStoreCard = (item: StoreRecord, place: StorePlace) => {
  const trackAndOpenStoreIABrowser = () =>
    trackAndOpenStore({
      ...place,
      item,
      query: getSearchQuery(getState()),
      httpCorrelationId: getHttpCorrelationId(getState()),
      inAppBrowserEnabled: getInAppBrowserEnabled(getState()),
      isFavorite: isFavorite(item.id),
      sessionId: randomUUID(),
    });
  saveViewed(item);
  askBeforeOpening(factsOfStore(item), trackAndOpenStoreIABrowser, {
    currentScreen: place.context,
  });
};

/** The small tile leaves out the consent, the ads, "recently viewed" and the in-store page. */
export const pressStoreTile = (
  kind: TileKind,
  store: FeedStoreRecord,
  { position, context, categoryName }: StorePlace,
) => {
  const isFullSize = kind === 'tile';
  const facts = factsOfFeedStore(store);
  const open = () => {
    const sessionId = randomUUID();
    if (isFullSize) saveViewed(store);
    const state = getState();
    logStoreClick(facts, {
      openedWithInAppBrowser: getInAppBrowserEnabled(state),
      isSingleUseCardStore: store.isSingleUseCardStore,
      categoryName,
      position,
      context,
      httpCorrelationId: getHttpCorrelationId(state),
      iab_token: sessionId,
      ...(isFullSize && {
        isFavorite: isFavorite(store.id),
        ...trackAndGetAdsTrackingEvents(facts),
      }),
    });
    logOutgoingLink(store.url);

    if (isFullSize && facts.inStoreOnly) {
      openInStoreMerchant({ storeId: store.id });
    } else if (getIsStoreFrontEnabled(store.id)(state) && !getIsGuestModeActive(state)) {
      NavigationService.navigate('storefronts', { storeId: store.id });
    } else {
      openFeedStoreInBrowser(store, false, false, categoryName, sessionId);
    }
  };
  if (isFullSize) passCreditCheck(facts, open);
  else open();
};
