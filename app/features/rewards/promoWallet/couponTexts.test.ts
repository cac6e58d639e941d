import { setLocale } from '#/core/i18n/locale';
import type { PromoWalletCoupon } from '#/features/account/consumer/types';
import { composeEndTime, composeHeadline, composeTerms, isCashbackCoupon } from './couponTexts';

jest.mock('#/core/config/settings', () => ({ settings: { appName: 'Lumora' } }));

/** 07:59 UTC on 1 January 2025. */
const END_OF_YEAR = 1_735_718_340;
const BOTH = ['ONLINE', 'IN_STORE'];
const SHOP = { id: 1, name: 'Shop', logoUrl: '//logos/1.png' };

const coupon = ({
  country = 'US',
  type = 'AMOUNT',
  discount = 10,
  channels = BOTH,
  merchant,
  ...fields
}: Partial<Omit<PromoWalletCoupon, 'discount'>> & {
  type?: string;
  discount?: number;
  channels?: string[];
  merchant?: object;
} = {}): PromoWalletCoupon => ({
  country,
  conditions: { minimumOrderAmount: 50, allowedChannels: channels, allowedMerchant: merchant },
  startTime: END_OF_YEAR - 30 * 86_400,
  endTime: END_OF_YEAR,
  ...fields,
  discount: { type, discount },
});

beforeEach(() => setLocale('en-US'));

test.each([
  [{ country: 'AU' }, '$10 off your order of $50+'],
  [{ country: 'AU', channels: [] }, '$10 off your order of $50+'],
  [{ merchant: {} }, '$10 off your order of $50+'],
  [
    { country: 'GB', merchant: SHOP, channels: ['ONLINE'] },
    '£10 off your online Shop order of £50+',
  ],
  [{ type: 'PERCENT', merchant: SHOP, channels: [] }, '10% off your Shop order of $50+'],
  [{ country: 'FR', channels: ['POS'] }, '€10 off your in-store order of €50+'],
  [
    { campaignGroups: ['CASHBACK'], merchant: SHOP, channels: ['ONLINE'] },
    '$10 off your next in-store or online order of $50+',
  ],
])('the headline of %j', (fields, headline) => {
  expect(composeHeadline(coupon(fields))).toBe(headline);
});

test.each([
  ['it-IT', 'IT', 'PERCENT', /^10% di sconto /],
  ['it-IT', 'IT', 'AMOUNT', /^10\u00a0€ di sconto /],
  ['es-ES', 'ES', 'PERCENT', /^10\u00a0% de descuento /],
])(
  'in %s, the discount of %s in %s is written as its language does',
  async (locale, country, type, start) => {
    await setLocale(locale);
    expect(composeHeadline(coupon({ country, type }))).toMatch(start);
  },
);

test.each([
  ['en-US', 'US', 'Use by December 31, 2024 11:59pm PST'],
  ['en-US', 'HK', 'Use by January 1, 2025 3:59pm HKT'],
  ['en-AU', 'AU', 'Use by 6:59pm AEDT 1 January, 2025'],
  ['en-GB', 'GB', 'Use by 7:59am GMT 1 January, 2025'],
  ['fr-FR', 'FR', 'À utiliser avant le 1 janvier 2025 à 08:59 (CET)'],
])('in %s, a coupon for %s ends by the clocks there', async (locale, country, text) => {
  await setLocale(locale);
  expect(composeEndTime(coupon({ country }))).toBe(text);
});

test('an iPhone cuts "GMT+11" in two, and names the second part like the minute', () => {
  jest.spyOn(Intl.DateTimeFormat.prototype, 'formatToParts').mockReturnValueOnce([
    { type: 'month', value: '01' },
    { type: 'day', value: '01' },
    { type: 'year', value: '2025' },
    { type: 'hour', value: '18' },
    { type: 'minute', value: '59' },
    { type: 'second', value: '00' },
    { type: 'timeZoneName', value: 'GMT' },
    { type: 'minute', value: '11' },
  ]);
  expect(composeEndTime(coupon({ country: 'AU' }))).toBe('Use by January 1, 2025 6:59pm AEDT');
});

test('summer time has a name of its own', () => {
  const endTime = Date.UTC(2025, 6, 1) / 1000;
  const endOf = (country: string) => composeEndTime(coupon({ country, endTime }));
  expect(
    ['US', 'CA', 'AU', 'NZ', 'GB', 'IT'].map(endOf).map(text => text.split(' ').at(-1)),
  ).toEqual(['PDT', 'EDT', 'AEST', 'NZST', 'BST', 'CEST']);
});

test("a coupon's own terms stand alone", () => {
  const termsAndConditions = 'One for each <b>order</b>.';
  const withLink = coupon({ termsAndConditions, termsAndConditionsLink: 'https://a.test' });
  expect(composeTerms(withLink)).toBe(termsAndConditions);
});

test('terms name the amounts and the dates, and end with the link', () => {
  const terms = composeTerms(coupon({ termsAndConditionsLink: 'https://a.test/?a=1&b=2' }));
  expect(terms).toMatch(
    /^This promotional credit gives \$10 off one Lumora order of \$50\+ .*from December 1, 2024 11:59pm PST to December 31, 2024 11:59pm PST\./,
  );
  expect(terms).toMatch(
    / See <a href='https:\/\/a\.test\/\?a=1&b=2'>here<\/a> for complete terms\.$/,
  );
  expect(composeTerms(coupon())).toMatch(/See promotions email for full terms and conditions\.$/);
});

test.each([
  ['en-US', /In-store earnings that you convert .*in-store-offer-terms">See here<\/a>/],
  ['en-AU', /^This voucher gives \$10 off one Lumora order .*See promotions email/],
])('in %s, redeemed cashback has terms', async (locale, terms) => {
  await setLocale(locale);
  expect(composeTerms(coupon({ campaignGroups: ['CASHBACK'] }))).toMatch(terms);
});

test('a coupon without campaign groups is no cashback', () => {
  expect(isCashbackCoupon(coupon())).toBe(false);
});
