import { action } from '#/core/state/actions';

export const OPEN_DEEP_LINK = 'deepLinking/OPEN_DEEP_LINK';
const DEEP_LINK_HANDLED = 'deepLinking/DEEP_LINK_HANDLED';
export const OPEN_DEEP_LINK_NOTIFICATION = 'deepLinking/OPEN_DEEP_LINK_NOTIFICATION';

// Events of product analytics
export const BRANCH_DEEPLINK_OPEN = 'BRANCH DEEPLINK OPEN';
export const ITERABLE_DEEPLINK_OPEN = 'ITERABLE DEEPLINK OPEN';

declare module '#/core/state/actions' {
  interface ActionFields {
    [OPEN_DEEP_LINK]: { deepLink: string };
    [DEEP_LINK_HANDLED]: { params: Record<string, string>; state: unknown };
    [OPEN_DEEP_LINK_NOTIFICATION]: { payload?: { url?: unknown } | null };
  }
}

export const openDeepLink = (deepLink: string) => action(OPEN_DEEP_LINK, { deepLink });

export const deepLinkHandled = (params: Record<string, string>, state: unknown) =>
  action(DEEP_LINK_HANDLED, { params, state });
