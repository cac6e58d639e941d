import type { EventProperties } from '#/core/analytics/facade';

export interface InAppBrowserParams {
  url: string;
  /** Whether the viewed, dismissed, open-in-browser and share events are sent. */
  logAmplitudeEvents?: boolean;
  amplitudeEventTag?: string;
  amplitudeProperties?: EventProperties;
  categoryName?: string;
  onBrowserClose?: () => void;
  hideBrowserMenuAndControls?: boolean;
  /** Makes the visit one of a store. */
  storeId?: string | number;
  storeName?: string;
  merchantId?: string | number;
  productId?: string;
  productName?: string;
  isFavorited?: boolean;
  isProduct?: boolean;
  sessionId?: string;
}

export interface BrowserAction {
  actionLabel: string;
  /** Runs after the sheet has closed. */
  actionHandler: () => void;
}

/** The reference of a web view, as far as scripts need it. */
export interface PageRef {
  readonly current: { injectJavaScript: (script: string) => void } | null;
}
