/*
 * Gives offer clicks from the directory and the feed one common shape before they are logged as
 * store clicks.
 */
import type { EventProperties } from '#/core/analytics/facade';
import { logStoreClick } from '#/features/shopping/stores/opening/storeEvents';
import type { StoreFacts } from '#/features/shopping/stores/opening/storeFacts';

export interface OfferOpening {
  context?: string;
  openedWithInAppBrowser?: boolean;
  /** Of the button that was pressed. */
  title?: string;
  /**
   * Not logged here; the callers pass it on to the browser.
   */
  shouldReplaceCurrentRoute?: boolean;
}

/**
 * `properties` is spread last, so a caller's value wins over these defaults.
 */
export const logOfferClick = (
  store: StoreFacts,
  { context, openedWithInAppBrowser, title }: OfferOpening,
  properties: EventProperties & { adNetwork: string | false | null | undefined },
) =>
  logStoreClick(store, {
    context,
    openedWithInAppBrowser,
    offerButton: true,
    title: title ?? null,
    paid: Boolean(properties.adNetwork),
    ...properties,
  });
