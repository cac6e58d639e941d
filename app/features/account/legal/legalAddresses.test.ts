import * as addresses from './legalAddresses';

const { getCardAgreementURL, getPrivacyPolicyURL, getTermsOfServiceURL } = addresses;

const getters = { ...addresses };

const LUMORA = 'http://localhost/sites/lumora';
const EUROPE = 'http://localhost/sites/varnel-europe';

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
  expect(getTermsOfServiceURL('XX' as never, 'en-US', 'e-sign')).toBeNull();
});

test.each([
  ['getDataAnalyticsUrl', 'AU', 'en-AU', null],
  ['getDataAnalyticsUrl', 'IT', 'en-IT', 'varnel-europe/it-IT/cookie-policy'],
  ['getLoyaltyTermsURL', 'ES', 'en-ES', 'varnel-uk/en-GB/loyalty-terms?hide_navigation=true'],
  ['getInstallmentURL', 'US', 'en-US', 'lumora-files/consumer/Lumora_Payment_Authorization.pdf'],
  ['getPaymentAuthorisationURL', 'CA', 'fr-CA', 'lumora/en-US/payment-authorization'],
  [
    'getAccountDisclosureUrl',
    'FR',
    'fr-FR',
    'varnel-uk/en-GB/access-card-account-disclosure?hide_navigation=true',
  ],
  ['getChangeNameArticleURL', 'CA', 'fr-CA', 'lumora-help/hc/en-ca/requests/new'],
  ['getChangeNameArticleURL', 'IT', undefined, 'varnel-uk-help/hc/en-gb/requests/new'],
  ['getCashbackTermsUrl', 'AU', 'en-AU', ''],
  ['termsUrlByCountryCode', 'CA', undefined, null],
  ['licenseUrlByCountryCode', 'US', undefined, 'lumora/en-US/licenses?hide_navigation=true'],
] as const)('%s of %s in %s', (getter, country, locale, path) => {
  expect(getters[getter](country, locale)).toBe(path && `http://localhost/sites/${path}`);
});

test.each([
  [true, 'crest-card-agreement'],
  [false, 'card-agreement'],
])('the card agreement, with membership: %s', (plus, slug) => {
  expect(getCardAgreementURL('US', 'en-US', plus, 'payment-authorization')).toBe(
    `${LUMORA}/en-US/${slug}?hide_navigation=true#payment-authorization`,
  );
});
