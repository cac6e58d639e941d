/*
 * Handles a press on a directory store's offer, choosing between the sheet and opening at once.
 * Either way the click is logged before the browser opens, through the one function that the
 * sheets use too.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { openStoreInBrowser } from '#/features/shopping/stores/opening/openShopPages';
import { factsOfStore } from '#/features/shopping/stores/opening/storeFacts';
import type { StoreRecord } from '#/features/shopping/stores/types';
import { logOfferClick, type OfferOpening } from './logOfferClick';

export const trackAndOpenOfferUrl = (store: StoreRecord, opening: OfferOpening) => {
  // Not every store record has a `favorite` field, hence the `in` check. The network counts only
  // when the offer has a link.
  logOfferClick(factsOfStore(store), opening, {
    offerUrl: store.offerUrl,
    isFavorite: 'favorite' in store && Boolean(store.favorite),
    adNetwork: Boolean(store.offerUrl) && store.affiliateNetwork,
  });
  openStoreInBrowser(store, true, undefined, opening.shouldReplaceCurrentRoute);
};

/** An offer without a text has nothing to show, and opens at once. */
export const handleOfferPress = (
  store: StoreRecord,
  context?: string,
  openedWithInAppBrowser?: boolean,
  categoryName?: string,
  position?: number,
): void => {
  const origin = { context, openedWithInAppBrowser };
  if (!store.offerText) {
    trackAndOpenOfferUrl(store, origin);
    return;
  }
  NavigationService.navigate('offerBottomSheet', { store, ...origin, categoryName, position });
};
