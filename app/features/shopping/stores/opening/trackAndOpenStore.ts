import { getIsStoreFrontEnabled } from '#/core/featureFlags/merchantSelectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getStore } from '#/core/state/storeHolder';
import type { StoreRecord } from '../types';
import { openInStoreMerchant } from './openInStoreMerchant';
import { openStoreInBrowser } from './openShopPages';
import { logOutgoingLink, logStoreClick, trackAndGetAdsTrackingEvents } from './storeEvents';
import { factsOfStore } from './storeFacts';

export interface StoreOpening {
  item: StoreRecord;
  position?: number;
  context?: string;
  categoryName?: string;
  query?: string;
  totalResults?: number;
  inAppBrowserEnabled?: boolean;
  httpCorrelationId?: string | null;
  /** The card was drawn as an in-store one. */
  isInStore?: boolean;
  pageTitle?: string;
  isFavorite?: boolean;
  sessionId?: string;
}

/** Says whether the store has a storefront, which then opens. */
const openStorefronts = (store: StoreRecord): boolean => {
  if (!getIsStoreFrontEnabled(store.id)(getStore().getState())) return false;
  NavigationService.navigate('storefronts', { store });
  return true;
};

export const trackAndOpenStore = (opening: StoreOpening): void => {
  const { item: store, context, categoryName, sessionId } = opening;
  const facts = factsOfStore(store);
  const properties = {
    position: opening.position,
    context,
    httpCorrelationId: opening.httpCorrelationId,
    categoryName,
    query: opening.query,
    totalResults: opening.totalResults ?? 0,
    openedWithInAppBrowser: opening.inAppBrowserEnabled,
    isFavorite: opening.isFavorite,
    pageTitle: opening.pageTitle,
    ...trackAndGetAdsTrackingEvents(facts),
  };

  if (opening.isInStore || store.inStoreOnly) {
    logStoreClick(facts, { ...properties, context: `instore-${context ?? ''}` });
    openInStoreMerchant({ store });
    return;
  }
  if (!facts.url) return;
  logStoreClick(facts, {
    ...properties,
    isSingleUseCardStore: store.isSingleUseCardStore,
    iab_token: sessionId,
  });
  logOutgoingLink(facts.url);
  if (!openStorefronts(store)) openStoreInBrowser(store, false, categoryName, false, sessionId);
};
