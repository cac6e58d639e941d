import { setSettings } from '../app/config/settings';
import type { AppSettings } from '../app/config/settings';

/** The hosts that requests of a test go to. */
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

export interface SentRequest {
  /** Method and address. */
  request: string;
  headers: Headers;
  /** Parsed when it is JSON. */
  body: unknown;
}

/** Puts a back-end behind `fetch` that gives every request the same answer, and tells what it was sent. */
export const mockBackEnd = (body: unknown = {}, init?: ResponseInit) => {
  setSettings({ defaultRegion: 'OCEANIA', ...hosts } as unknown as AppSettings);
  const fetch = jest.fn(async (_url: string, _options: RequestInit = {}) => {
    const text = typeof body === 'string' ? body : JSON.stringify(body);
    return new Response(init?.status === 204 ? null : text, init);
  });
  globalThis.fetch = fetch as unknown as typeof globalThis.fetch;
  const describe = ([url, options = {}]: Parameters<typeof fetch>): SentRequest => ({
    request: `${options.method} ${url}`,
    headers: new Headers(options.headers),
    body: typeof options.body === 'string' ? JSON.parse(options.body) : options.body,
  });
  return {
    fetch,
    sent: () => fetch.mock.calls.map(describe),
    lastSent: () => describe(fetch.mock.lastCall!),
  };
};
