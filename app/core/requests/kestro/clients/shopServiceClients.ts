import { DEFAULT_LANGUAGE_BY_COUNTRY_CODE } from '#/core/constants/locales';
import { LUMORA_REGIONS } from '#/core/constants/regions';
import type { Region } from '#/core/constants/regions';
import { getCountryCode, getCurrentLocale, getRegion } from '../../context';
import { buildMobileShopServiceUrl } from '../../servers';
import { getFeed, getPersonalizedFeed } from '../calls/feedCalls';
import { createClient } from '../createClient';
import { createFetch } from '../createFetch';
import { kestroDebug } from '../debugMode';
import { bearerAuthHeader, ghostCardHeaders, lumoraHeaders, timeout, url } from '../middlewares';

export const routes = { getFeed, getPersonalizedFeed };

const buildFeedUrl = (path: string, region: Region | null) => {
  const countryCode = getCountryCode();
  const locale = getCurrentLocale() ?? DEFAULT_LANGUAGE_BY_COUNTRY_CODE[countryCode];
  return buildMobileShopServiceUrl(countryCode, region, locale, path);
};

/** For guests. */
export const mobileShopServiceProxyClient = createClient(routes, {
  fetch: createFetch(
    url(path => buildFeedUrl(path, getRegion())),
    lumoraHeaders(true),
    ghostCardHeaders(),
    kestroDebug(),
    timeout(),
  ),
});

/** For signed-in consumers: one region serves them all. */
export const mobileShopServiceAuthProxyClient = createClient(routes, {
  fetch: createFetch(
    url(path => buildFeedUrl(path, LUMORA_REGIONS.NORTH_AMERICA)),
    lumoraHeaders(),
    bearerAuthHeader(),
    ghostCardHeaders(),
    kestroDebug(),
    timeout(),
  ),
});
