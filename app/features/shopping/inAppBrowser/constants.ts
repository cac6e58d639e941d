export const BROWSER_HEADER_HEIGHT = 48;
export const PROGRESS_UPDATE_DEBOUNCE_WAIT_MS = 60;

export const InAppBrowserType = {
  InAppBrowser: 'InAppBrowser',
  GhostCardBrowser: 'GhostCardBrowser',
} as const;
export type InAppBrowserType = keyof typeof InAppBrowserType;

export const EntityType = { Store: 'store', Product: 'product' } as const;
export const ReferrerFlowType = { ShopDirectory: 'ShopDirectory' } as const;
export const PaymentMethod = { LUMORA: 'Lumora', TINDLE_PAY: 'Tindle Pay' } as const;
