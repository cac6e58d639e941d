import type { CountryCode } from '#/core/constants/regions';
import { getLegalBlurb } from './getLegalBlurb';
import type { Styler } from './legalBlurbs';

const asText: Styler<string> = (pieces, ...values) =>
  String.raw(
    { raw: pieces },
    ...values.map(value => (typeof value === 'object' ? `<${value.route}>` : (value ?? ''))),
  );

test.each([
  ['AU', 'en-AU', true, false, "Lumora's <termsWebView>, <crpWebView> and <privacyWebView>"],
  ['AU', 'en-AU', false, false, "Lumora's <termsWebView> and <privacyWebView>"],
  ['CA', 'fr-CA', true, false, 'j’accepte la <privacyWebView> et les <termsWebView>,'],
  ['CA', 'en-US', true, false, 'I agree to the <privacyWebView> and <termsWebView>,'],
  ['FR', 'en-GB', false, false, 'Notre <privacyWebView>'],
  ['US', 'en-US', false, true, 'Lumora and its bank partner(s)'],
  ['US', undefined, false, false, 'Lumora may contact me'],
] as const)('%s in %s, policy %s, credit check %s', (country, locale, crp, creditCheck, words) => {
  expect(getLegalBlurb(asText, country, locale, crp, creditCheck)).toContain(words);
});

test('another country has none', () => {
  expect(getLegalBlurb(asText, 'DE' as CountryCode, 'en-GB', false)).toBeNull();
});
