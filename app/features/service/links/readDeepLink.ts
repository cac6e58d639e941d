import { lruMemoize } from 'reselect';

import { VALID_LOCALE_CODES } from '#/core/constants/locales';
import { getStore } from '#/core/state/storeHolder';
import { isExcluded, isLumoraLink } from './addresses/hosts';
import { toScreenParams } from './addresses/screenParams';
import { getDestination } from './deepLinkRoutes';
import { isAvailableForDeeplink, isOpenToLinks, namesClosedScreen } from './deepLinkRules';
import { matchPath } from './matchPath';
import type { DeepLinkRoute } from './types';

const withoutHosts = (url: string) => url.replaceAll(/https?:\/\/[^/]*/g, '');

/** The ads on show ask for their links at each change of the store. */
const readLink = lruMemoize(
  (url: string) => {
    const link = matchPath(withoutHosts(url));
    return link && { ...link, params: toScreenParams(link.params) };
  },
  { maxSize: 50 },
);

/** The screen that a link names, with its params; nothing where there is none, or where the link is a web page now. */
export const deepLinkLookup = (url: string | null | undefined): DeepLinkRoute | undefined => {
  const link = typeof url === 'string' ? readLink(url) : undefined;
  if (!link || namesClosedScreen(link.params)) return undefined;

  const { screenName } = link.params;
  if (screenName)
    return isOpenToLinks(screenName)
      ? { name: screenName, options: { ...link.params } }
      : undefined;

  const state = getStore().getState();
  const { screen, params, isOn } = getDestination(link.path);
  if (isOn && !isOn(state)) return undefined;
  return {
    name: typeof screen === 'function' ? screen(state) : screen,
    options: { ...link.params, ...params?.(link.params) },
  };
};

/** Whether the link opens a screen of the app; the screen may still be switched off. */
export const isDeepLink = (url: string): boolean => {
  if (!isLumoraLink(url) || isExcluded(url)) return false;
  const route = deepLinkLookup(url);
  const locale = route?.options.locale;
  return !!route && (!locale || (VALID_LOCALE_CODES as readonly unknown[]).includes(locale));
};

export const getDeepLinkName = (url: string | null | undefined): string | undefined => {
  const route = deepLinkLookup(url);
  return route && isAvailableForDeeplink(route) ? route.name : undefined;
};
