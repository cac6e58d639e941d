import { setLocale } from '#/core/i18n/locale';
import { aLoyaltyOffer } from '#/test/loyaltyOffers';
import * as texts from './offerTexts';

beforeAll(() => setLocale('en-US'));
beforeAll(() => jest.useFakeTimers({ now: new Date('2026-03-10T12:00:00') }));
afterAll(() => jest.useRealTimers());

test.each([
  ['2026-03-11T13:00', 'A day left', 'Online offer expires in <b>a day</b>'],
  // What ended less than a day ago still reads as running.
  ['2026-03-10T02:00', '10 hours left', 'Online offer expires in <b>10 hours</b>'],
  ['2026-03-05T12:00', 'Expired Mar 05', 'Expired Mar 05'],
  ['', '', ''],
  ['soon', '', ''],
  [undefined, '', ''],
])('the time to %p reads "%s", or "%s" for a discount code', (end, text, online) => {
  expect(texts.getTimeRemainingText(end)).toBe(text);
  expect(texts.getTimeRemainingText(end, true)).toBe(online);
});

test.each([
  ['2026-03-10T02:00', '2026-03-11T12:00', 'New'],
  ['2026-03-12T12:00', '', 'New'],
  ['2026-03-05T12:00', '2026-03-12T12:00', 'Ending Soon'],
  ['2026-03-05T12:00', '2026-03-20T12:00', null],
  ['', '', null],
])('an offer from %p to %p is labelled %p', (start, end, label) => {
  expect(texts.getOfferHeuristic(start, end)).toBe(label);
});

test('the redesigned cards say "Almost Gone"', () => {
  expect(texts.getOfferHeuristic('2026-03-05', '2026-03-11', true)).toBe('Almost Gone');
});

test.each([
  [-1, "You don't have any offers to claim."],
  [0, "You don't have any offers to claim."],
  [1, 'You can claim <b>1</b> offer.'],
  [2, 'You can claim <b>2</b> offers.'],
])('%p offers to claim read "%s"', (quantity, text) => {
  expect(texts.getNumberOfOffersToActivate(quantity)).toBe(text);
});

test.each([
  [['IN_STORE'], 'In-store only', 'In-store offer ends in'],
  [['ONLINE'], 'Online only', 'Online offer ends in'],
  [['ONLINE', 'IN_STORE'], 'In-store & online', 'In-store & online offer ends in'],
  [[], '', ''],
] as const)('the channels %p read "%s" and "%s"', (channels, text, endsIn) => {
  expect(texts.getChannelsText(channels)).toBe(text);
  expect(texts.getOfferEndsInText(channels)).toBe(endsIn);
});

test.each([
  [{}, '10% off at Hats', 'Nuvra offer', 'Nuvra offer'],
  [
    { headlineTitle: '10% off', headlineText: 'hats' },
    '10% off hats',
    'Nuvra offer',
    'Nuvra offer',
  ],
  [{ isAffiliateOffer: true, headlineText: 'A hat' }, 'A hat', 'Discount', 'Discount'],
  [{ isAffiliateOffer: true }, '10% off at Hats', 'Discount', 'Discount'],
  [{ isFreeToActivate: true }, '10% off at Hats', 'Free Nuvra offer', 'Free Nuvra offer'],
  [
    { isFreeToActivate: true, merchantIds: [] },
    '10% off at Hats',
    'Free Nuvra offer',
    'Nuvra welcome offer',
  ],
])('an offer with %p is titled "%s", its chips "%s" and "%s"', (fields, title, chip, sheetChip) => {
  const offer = aLoyaltyOffer(fields);
  expect(texts.getOfferTitle(offer)).toBe(title);
  expect(texts.getOfferChipText(offer)).toBe(chip);
  expect(texts.getOfferBottomSheetChipText(offer)).toBe(sheetChip);
});

test('the smallest purchase that earns points follows the country', () => {
  expect(texts.getPurchaseAmountByCountry('GB')).toBe('£25');
  expect(texts.getPurchaseAmountByCountry('US')).toBe('$40');
});
