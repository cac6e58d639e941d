import { initialiseLocale } from '#/core/i18n/locale';
import type { OpenPeriod } from '#/features/inStore/locations/types';
import { getOpeningTimesDescription } from './getOpeningTimesDescription';

const [TUESDAY, WEDNESDAY] = [2, 3];

const period = (day: number, open: string, close: string, closingDay = day): OpenPeriod => ({
  open: { day, time: open },
  close: { day: closingDay, time: close },
});

const usual = [period(TUESDAY, '1000', '2000'), period(WEDNESDAY, '0900', '1700')];
const withBreak = [period(WEDNESDAY, '0900', '1200'), period(WEDNESDAY, '1400', '1900')];

beforeAll(async () => {
  await initialiseLocale('OCEANIA');
  jest.useFakeTimers({ now: new Date(2026, 0, 7, 12) });
});
afterAll(() => jest.useRealTimers());

test.each([
  [true, usual, 'Open • Closes 5:00 PM'],
  [false, usual, 'Closed • Opens 9:00 AM'],
  [true, withBreak, 'Open • Closes 12:00 PM'],
  [true, [period(TUESDAY, '1800', '0030', WEDNESDAY)], 'Open • Closes 12:30 AM'],
  [true, [period(TUESDAY, '1000', '2000')], 'Open'],
  [true, [{ open: { day: WEDNESDAY, time: '0000' } }], 'Open'],
  [false, null, 'Closed'],
])('on a Wednesday, open: %s, case %#', (openNow, periods, description) => {
  expect(getOpeningTimesDescription(openNow, periods)).toBe(description);
});
