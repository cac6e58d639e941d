import { lruMemoize } from 'reselect';

import { VALID_LOCALE_CODES } from '#/core/constants/locales';
import { isExcluded, isLumoraLink } from './addresses/classify';
import { addMissedParams } from './addresses/fixUps';
import { stripHosts, withoutHost } from './addresses/stripHosts';
import { isAvailableForDeeplink } from './availability';
import { matchRoute } from './matchRoute';
import type { DeepLinkRoute } from './types';

/** The ads on show ask for their links at each change of the store. */
const readLink = lruMemoize(
  (url: string) => {
    const route = matchRoute(withoutHost(url));
    return route && { ...route, options: stripHosts(route.options) };
  },
  { maxSize: 50 },
);

export const deepLinkLookup = (url: string | null | undefined): DeepLinkRoute | undefined => {
  const route = typeof url === 'string' ? readLink(url) : undefined;
  return route && addMissedParams({ ...route, options: { ...route.options } });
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
