/*
 * Handles a press on a feed store's offer: one with a text goes to the sheet, and one without is
 * tracked and opened at once. The sheet's button later comes back to the same tracking function.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import type { FeedStoreRecord } from '#/features/shopping/feed/types';
import { openFeedStoreInBrowser } from '#/features/shopping/stores/opening/openShopPages';
import { factsOfFeedStore } from '#/features/shopping/stores/opening/storeFacts';
import { randomUUID } from '#/platform/security/randomUUID';
import { logOfferClick, type OfferOpening } from './logOfferClick';

export const trackAndOpenOfferUrl = (store: FeedStoreRecord, opening: OfferOpening) => {
  const { offer } = store;
  // One id goes to both the click event and the browser, so the two can be matched.
  const sessionId = randomUUID();
  // Without a text the network is logged as `false`, and the click counts as unpaid.
  logOfferClick(factsOfFeedStore(store), opening, {
    offerUrl: offer?.url,
    hasOffer: Boolean(offer),
    adNetwork: Boolean(offer?.text) && offer?.affiliateNetwork,
    iab_token: sessionId,
  });
  openFeedStoreInBrowser(store, true, opening.shouldReplaceCurrentRoute, undefined, sessionId);
};

/** As for a store of the directory, in `handleOfferPress.ts`. */
export const handleOfferPress = (
  store: FeedStoreRecord,
  context?: string,
  openedWithInAppBrowser?: boolean,
  categoryName?: string,
  position?: number,
): void => {
  const origin = { context, openedWithInAppBrowser };
  // Also true when the store has no offer at all.
  if (!store.offer?.text) {
    trackAndOpenOfferUrl(store, origin);
    return;
  }
  NavigationService.navigate('offerBottomSheetForFeed', {
    store,
    ...origin,
    categoryName,
    position,
    fromCategory: false,
  });
};
