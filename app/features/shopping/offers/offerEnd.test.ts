/*
 * Checks the wording of an offer's end and the moment it stops being open, against a frozen clock
 * and a fixed locale.
 */
import { setLocale } from '#/core/i18n/locale';
import { aFeedOffer } from '#/test/storeCards';
import { feedOfferNotExpired, getTimeRemainingStringWithDate } from './offerEnd';

beforeAll(() => setLocale('en-US'));
// The extra 400 milliseconds show that whole seconds are compared: an end at 12:00:01 is open, one
// at 12:00:00 is not.
beforeAll(() => jest.useFakeTimers({ now: new Date('2026-03-10T12:00:00.400') }));
afterAll(() => jest.useRealTimers());

test.each([
  ['2026-03-15T12:00', 'Online offer expires in <b>5 days</b>'],
  ['2026-03-10T02:00', 'Offer expired on Mar 10'],
  ['2026-03-09T06:00', 'Offer expired on Mar 09'],
  ['soon', 'N/A'],
  [undefined, 'N/A'],
])('an end at %p reads "%s"', (end, text) => {
  expect(getTimeRemainingStringWithDate(end, 'Online')).toBe(text);
});

test.each([
  ['2026-03-10T12:00:01', true],
  ['2026-03-10T12:00:00', false],
  [undefined, false],
])('an offer that ends at %p is open: %p', (endsAt, isOpen) => {
  expect(feedOfferNotExpired({ offer: aFeedOffer({ endsAt }) })).toBe(isOpen);
});
