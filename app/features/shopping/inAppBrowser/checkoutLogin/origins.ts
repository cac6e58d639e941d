import { settings } from '#/core/config/settings';

const MAIN = 'lumora.example';
const SECOND = 'varnel.example';

/** The portal's API for one region: in production, in the sandbox and under test. */
const apiOf = (region: string, domain: string) => ({
  domain,
  live: [`https://portalapi.${region}${domain}`, `https://portalapi-sandbox.${region}${domain}`],
  test: `https://portalapi.${region}test-${domain}`,
});

const APIS = [apiOf('', MAIN), apiOf('us.', MAIN), apiOf('eu.', SECOND)];

export const CHECKOUT_PORTAL_API_ORIGINS = APIS.flatMap(({ live, test }) => [...live, test]);

export const AFFILIATE_COOKIE_ORIGINS = APIS.flatMap(({ live, domain }) =>
  live.map(origin => ({ origin, domain })),
);

const PORTAL_ORIGINS: unknown[] = [MAIN, SECOND].flatMap(domain => [
  `https://checkout.${domain}`,
  `https://checkout-sandbox.${domain}`,
  `https://checkout.test-${domain}`,
  `https://checkout-staging.test-${domain}`,
]);

/** Of the portal's pages. */
export const isPortalOrigin = (origin: unknown): origin is string =>
  [...PORTAL_ORIGINS, ...(settings.checkoutPortalOrigins ?? [])].includes(origin);
