/*
 * Checks the addresses built from the legal tables, with and without an anchor.
 */
import { getPrivacyPolicyURL, getTermsOfServiceURL } from './legalAddresses';

const LUMORA = 'http://localhost/sites/lumora';
const EUROPE = 'http://localhost/sites/varnel-europe';

// The anchor must follow the query. France has no en-GB entry, so that row expects the French
// page.
test.each([
  ['US', 'en-US', 'e-sign', `${LUMORA}/en-US/terms-of-service?hide_navigation=true#e-sign`],
  ['CA', 'fr-CA', undefined, `${LUMORA}/fr-CA/terms-of-service?hide_navigation=true`],
  ['FR', 'en-GB', undefined, `${EUROPE}/fr/terms/`],
  ['FR', 'en-FR', undefined, `${EUROPE}/fr-FR/terms-france`],
] as const)('the terms of %s in %s', (country, locale, anchor, address) => {
  expect(getTermsOfServiceURL(country, locale, anchor)).toBe(address);
});

test('a language that a country lacks gives its own', () => {
  expect(getPrivacyPolicyURL('CA', 'en-US')).toBe(
    `${LUMORA}/en-CA/privacy-policy?hide_navigation=true`,
  );
  // An unknown country gives null, even with an anchor.
  expect(getTermsOfServiceURL('XX' as never, 'en-US', 'e-sign')).toBeNull();
});
