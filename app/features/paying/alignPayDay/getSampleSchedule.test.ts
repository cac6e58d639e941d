import { dayjs } from '#/core/i18n/dayjs';
import { getSampleSchedule } from './getSampleSchedule';

test.each([
  ['a Wednesday', '2026-03-04', 'MONDAY', [0, 19, 33, 47]],
  ['the day itself', '2026-03-02', 'MONDAY', [0, 14, 28, 42]],
  ['a Saturday', '2026-03-07', 'FRIDAY', [0, 20, 34, 48]],
  ['a Sunday', '2026-03-08', 'MONDAY', [0, 15, 29, 43]],
] as const)('an order on %s', (_name, date, day, expected) => {
  const today = dayjs(date);
  expect(getSampleSchedule(day, today).map(due => due.diff(today, 'day'))).toEqual(expected);
});
