import { setSettings } from '#/core/config/settings';
import type { AppSettings } from '#/core/config/settings';
import { fakeBackEnd, reply } from './fakeBackEnd';

/** A host of its own for each back-end and region, so that a test sees which one was asked. */
export const hosts = {
  serverHostsByRegion: {
    OCEANIA: 'https://core.au.test/v1/',
    NORTH_AMERICA: 'https://core.us.test/v1/',
    EUROPE: 'https://core.eu.test/v1/',
  },
  mobileApiProxyHostByRegion: {
    OCEANIA: 'https://proxy.au.test/',
    NORTH_AMERICA: 'https://proxy.us.test/',
    EUROPE: 'https://proxy.eu.test/',
  },
  portalHostByRegion: {
    OCEANIA: 'https://portal.au.test/portal/',
    NORTH_AMERICA: 'https://portal.us.test/portal/',
    EUROPE: 'https://portal.eu.test/portal/',
  },
  shopHost: 'https://shop.test/',
  storeHost: 'https://stores.test/api/',
  storefrontManagerHost: 'https://storefronts.test/',
  affiliateHost: 'https://affiliate.test/',
  orvoHost: 'https://events.test/',
  floodlight: { host: 'https://ads.test', advertiserId: '1234567' },
  sponsoredSearch: { host: 'https://search.test', partner: 'partner' },
  connexity: { host: 'https://products.test', publisherId: '123456', apiKey: 'key' },
};

/** For the tests of endpoints: these hosts, and one answer to whatever they are sent. */
export const answerEveryCall = (body: unknown = {}, status = 200) => {
  setSettings({ defaultRegion: 'OCEANIA', ...hosts } as unknown as AppSettings);
  return fakeBackEnd({}, reply(status, body));
};
