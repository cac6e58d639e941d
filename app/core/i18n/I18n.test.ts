/*
 * Checks how a text id becomes a text, with the real tables and fallback chains behind it. Each
 * lookup goes through the result cache, then the tables of the current locale's chain, then the
 * given defaults, and last the report of a missing text. The translator is one shared object, so
 * locale, cache and stored texts pass from test to test. Choosing the locale before each test
 * empties the cache, but stored texts stay, which is why the test that stores some comes last.
 */
import { amplitudeClient } from '#/core/analytics/facade';
import { recordError } from '#/platform/measuring/crashLog';
import { I18n, t, textGroup } from './I18n';
import { setLocale } from './locale';

// Jest lifts these mocks above the imports. The two names are what `translate` adds to the values
// of each lookup; the default region is missing because `setLocale` doesn't read it.
jest.mock('#/core/config/settings', () => ({
  settings: { appName: 'Lumora', membershipName: 'Crest' },
}));
// Stand as mocks so that the reports of a missing text can be counted.
jest.mock('#/core/analytics/facade', () => ({ amplitudeClient: { logEventWithProps: jest.fn() } }));
jest.mock('#/platform/measuring/crashLog', () => ({ recordError: jest.fn() }));

// Returns the promise, so each test waits until the tables of en-AU and en are loaded.
beforeEach(() => setLocale('en-AU'));

// The values of a call are spread after those of the settings, so an `appName` given by the caller
// replaces the usual one.
test('the brand is always supplied, and may be given in another form', () => {
  expect(t('errors.amexNotEligible')).toBe('Cannot use American Express with Lumora');
  expect(t('cards.applePayPaymentSheetPay', { appName: 'LUMORA' })).toBe('PAY LUMORA');
});

// "$1" and "$&" have a special meaning in the replacement text of `String.replace`. They must come
// out unchanged here, or amounts of money would be garbled when they are filled in.
test('money and other values stand as given', () => {
  const values = { originalOrderAmount: '$1', currentOrderAmount: '$&' };
  expect(t('orders.orderDetails.originalOrderAmountDetails', values)).toBe(
    '$1 ($& converted to Lumora order)',
  );
});

// The first table of the chain that has an entry ends the search, so en-AU's own `ctaRenew` hides
// the one of en. Digits in an id are plain keys: "launch.taglines.0.2" goes through the keys 0 and
// 2.
test('a text comes from the first table that holds it', async () => {
  expect(t('launch.taglines.0.2')).toBe('Never pay interest.');
  expect(t('membership.management.statusMessage.ctaRenew')).toBe('');
  await setLocale('en-US');
  expect(t('membership.management.statusMessage.ctaRenew')).toBe('Renew');
  expect(t('orders.partialPayment.input.accessibilityLabel')).toBe('Payment amount');
  await setLocale('en-GB');
  // An id that stops above the texts gives the whole group below it, as an object.
  expect(Object.keys(textGroup('favorites.wishlists.listNamingSuggestions'))).toHaveLength(4);
});

// Zero first looks for a form of its own, then takes the form for "other". The heading has words
// for zero; the purchase count prints the number.
test('the count chooses the form', () => {
  const heading = (count: number) => t('myLumora.promotions.heading', { count });
  expect([0, 1, 2].map(heading)).toEqual([
    'You have no active promotions',
    'You have 1 active promotion',
    'You have 2 active promotions',
  ]);
  expect(t('loyaltyV2.gpc.purchaseCount', { count: 0 })).toBe('0 purchases');
});

// Given fallbacks are tried in order, first the other text ids and then `defaultValue`, and
// neither counts as missing. The values are part of the cache key, so the bare id below is a new
// lookup.
test('what no table holds falls back to the given texts, then is marked and reported once', () => {
  const defaultValue = 'Sorry';
  expect(t('orders.nope', { defaults: [{ scope: 'errors.whoops' }], defaultValue })).toBe('Whoops');
  expect(t('orders.nope', { defaultValue })).toBe('Sorry');
  expect(recordError).not.toHaveBeenCalled();

  expect(t('orders.nope')).toBe('[missing "en-AU.orders.nope" translation]');
  // The second lookup is answered from the cache, so the report isn't sent again. That is why one
  // event is expected below.
  expect(t('orders.nope')).toBe('[missing "en-AU.orders.nope" translation]');
  const properties = { locale: 'en-AU', scope: 'orders.nope' };
  expect(amplitudeClient.logEventWithProps).toHaveBeenCalledTimes(1);
  expect(amplitudeClient.logEventWithProps).toHaveBeenCalledWith('Missing Translation', properties);
  expect(recordError).toHaveBeenCalledWith(expect.objectContaining({ name: 'MissingTranslation' }));
});

// Two cases in one: en is already loaded, so its new text is written over the table, while en-NZ
// isn't loaded yet, so its stored text must survive the arrival of the table. The locale has to be
// one that no earlier test here has chosen.
test('stored texts show from the next locale choice on, also in tables that load later', async () => {
  expect(t('errors.whoops')).toBe('Whoops');
  I18n.store({ en: { errors: { whoops: 'Oh' } }, 'en-NZ': { errors: { default: 'Later' } } });
  // Still the old text, because the cached result is kept until `setLocale` clears the cache.
  expect(t('errors.whoops')).toBe('Whoops');
  await setLocale('en-NZ');
  expect(t('errors.whoops')).toBe('Oh');
  expect(t('errors.default')).toBe('Later');
  // A text that nobody stored still comes from the tables, so storing adds to a table and doesn't
  // replace it.
  expect(t('launch.taglines.0.2')).toBe('Never pay interest.');
});
