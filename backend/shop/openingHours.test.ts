import { isOpenNow, openPeriodsOf } from './openingHours';
import { stores } from './stores';

afterEach(() => jest.useRealTimers());

test.each([
  ['2026-01-10T08:59:00Z', 'FR', 'Europe/Paris', false],
  ['2026-01-10T09:00:00Z', 'FR', 'Europe/Paris', true],
  ['2026-01-10T18:30:00Z', 'FR', 'Europe/Paris', false],
  ['2026-01-11T12:00:00Z', 'FR', 'Europe/Paris', false],
  // Thursday evening there, when shops stay open late
  ['2026-01-08T09:00:00Z', 'AU', 'Australia/Sydney', true],
  ['2026-01-09T09:00:00Z', 'AU', 'Australia/Sydney', false],
])('at %s a shop in %s (%s) is open: %s', (now, country, timeZone, isOpen) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(isOpenNow(openPeriodsOf(stores[0], country), timeZone)).toBe(isOpen);
});
