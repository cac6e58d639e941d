/*
 * Handles a press on a store, with one entry point for cards and one for the feed's tiles. Each
 * reduces the store to its facts, wraps the opening in a closure and hands that to the gates.
 * Cards leave logging and opening to trackAndOpenStore, while tiles log the click and choose the
 * destination here. Search, flags and favorites are read from the state inside the closure, so
 * they are as fresh as the opening itself.
 */
import { recordError } from '../../../platform/crashLog';
import { randomUUID } from '../../../platform/randomUUID';
import { getIsGuestModeActive } from '../../auth/selectors';
import { SHOP_FAVORITE } from '../../favorites/constants';
import { getFavoriteStoreWithStoreID } from '../../favorites/selectors';
import { getIsStoreFrontEnabled } from '../../featureFlags/merchantSelectors';
import {
  getInAppBrowserEnabled,
  getShopRecentlyViewedItemsEnabled,
} from '../../featureFlags/selectors';
import type { FeedStoreRecord } from '../../feed/types';
import { openFeedStoreInBrowser } from '../../links/itemOpeners';
import { NavigationService } from '../../navigation/NavigationService';
import { saveShopItemViewed } from '../../search/actions';
import { getHttpCorrelationId, getSearchQuery } from '../../search/selectors';
import { getStore } from '../../state/storeHolder';
import type { StoreRecord } from '../types';
import { type Gates, passGates } from './passGates';
import { logOutgoingLink, logStoreClick, trackAndGetAdsTrackingEvents } from './storeEvents';
import { factsOfFeedStore, factsOfStore } from './storeFacts';
import { type StoreOpening, trackAndOpenStore } from './trackAndOpenStore';

/** Where a card or tile stands. */
export type StorePlace = Pick<
  StoreOpening,
  'position' | 'context' | 'categoryName' | 'totalResults' | 'pageTitle' | 'isInStore'
>;

/** The three sizes of card behave alike; the feed's tiles leave steps out. */
const CARD: Gates = { asksConsent: true, invitesToLoyalty: true };
const TILES = {
  tile: { asksConsent: true, invitesToLoyalty: false, isFullSize: true },
  miniTile: { asksConsent: false, invitesToLoyalty: false, isFullSize: false },
};

/**
 * Derived from the table, so a new entry there becomes a valid kind by itself.
 */
export type TileKind = keyof typeof TILES;

// The state is read at the press: no card is drawn again for a letter typed into the search.
const getState = () => getStore().getState();

/**
 * Reads the state anew at each call, so it need not agree with a snapshot taken earlier.
 */
const isFavorite = (storeId: string) => Boolean(getFavoriteStoreWithStoreID(storeId)(getState()));

export const saveViewed = (store: StoreRecord | FeedStoreRecord) => {
  if (getShopRecentlyViewedItemsEnabled(getState())) {
    getStore().dispatch(saveShopItemViewed(store, SHOP_FAVORITE));
  }
};

export const pressStoreCard = (item: StoreRecord, place: StorePlace) => {
  const open = () =>
    trackAndOpenStore({
      ...place,
      item,
      query: getSearchQuery(getState()),
      httpCorrelationId: getHttpCorrelationId(getState()),
      inAppBrowserEnabled: getInAppBrowserEnabled(getState()),
      isFavorite: isFavorite(item.id),
      sessionId: randomUUID(),
    });
  // Saved outside the closure, so a card's store counts as viewed even if the opening never runs.
  // A full-size tile saves inside it.
  saveViewed(item);
  passGates(CARD, factsOfStore(item), { currentScreen: place.context }, open).catch(recordError);
};

export const pressStoreTile = (
  kind: TileKind,
  store: FeedStoreRecord,
  { position, context, categoryName }: StorePlace,
) => {
  const { isFullSize } = TILES[kind];
  const facts = factsOfFeedStore(store);
  const open = () => {
    // The same ID goes into the click event as iab_token and to the browser, so the two can be
    // matched.
    const sessionId = randomUUID();
    if (isFullSize) saveViewed(store);
    // One snapshot serves both the click event and the choice of destination, so the two agree on
    // the flags.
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

    // The order decides: a full-size tile of an in-store-only store goes to the in-store screen
    // even if it has a storefront. A mini tile skips this branch. Guests never reach the
    // storefront and get the browser instead.
    if (isFullSize && facts.inStoreOnly) {
      NavigationService.navigate('lumoraCardInStoreMerchant', { storeId: store.id });
    } else if (getIsStoreFrontEnabled(store.id)(state) && !getIsGuestModeActive(state)) {
      NavigationService.navigate('storefronts', { storeId: store.id });
    } else {
      openFeedStoreInBrowser(store, false, false, categoryName, sessionId);
    }
  };
  passGates(TILES[kind], facts, {}, open).catch(recordError);
};
