import type { EventProperties } from '#/core/analytics/facade';
import { openStoreInBrowser } from '#/features/shopping/stores/opening/openShopPages';
import { randomUUID } from '#/platform/security/randomUUID';
import { logStorefrontStoreClick } from './storefrontAnalytics';
import type { StorefrontStore, StorefrontVisit } from './types';

/** Logs the click and opens the store's site, both under one browser token. */
export const openStore = (
  store: StorefrontStore,
  visit: StorefrontVisit,
  place: EventProperties,
) => {
  const token = randomUUID();
  logStorefrontStoreClick(store, visit, { ...place, iab_token: token });
  openStoreInBrowser(store, false, undefined, false, token);
};
