/**
 * Holds the action types and creators through which links travel the store, with the names of two
 * analytics events. Opening carries the raw address; the handled action carries the link's
 * remaining parameters and its parsed state.
 */
export const OPEN_DEEP_LINK = 'deepLinking/OPEN_DEEP_LINK';
export const DEEP_LINK_HANDLED = 'deepLinking/DEEP_LINK_HANDLED';
export const OPEN_DEEP_LINK_NOTIFICATION = 'deepLinking/OPEN_DEEP_LINK_NOTIFICATION';

// Events of product analytics
export const BRANCH_DEEPLINK_OPEN = 'BRANCH DEEPLINK OPEN';
export const ITERABLE_DEEPLINK_OPEN = 'ITERABLE DEEPLINK OPEN';

export const openDeepLink = (deepLink: string) => ({ type: OPEN_DEEP_LINK, deepLink });

export const deepLinkHandled = (params: Record<string, string>, state: unknown) => ({
  type: DEEP_LINK_HANDLED,
  params,
  state,
});
