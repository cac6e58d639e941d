import { initialiseLocale } from '#/core/i18n/locale';
import {
  getHasQuestEndDatePassed,
  getIsUserEligibleForQuest,
  getQuestEndDate,
  getQuestTimeLeftText,
  getSweepsNotifyByDate,
} from './dates';

beforeAll(() => initialiseLocale('NORTH_AMERICA', 'US'));
afterEach(() => jest.useRealTimers());

const at = (time: string) => jest.useFakeTimers({ now: new Date(time) });

it.each([
  ['2026-04-29T09:00', '1 day left'],
  ['2026-04-28T09:59', '2 days left'],
  ['2026-04-29T11:00', '23 hours left'],
  ['2026-04-30T08:01', '1 hour left'],
  ['2026-04-30T09:30', '0 hours left'],
  ['2026-04-30T10:30', '0 hours left'],
  ['2026-04-30T11:00', ''],
])('of a quest that began on 1 March at ten, there is at %s: "%s"', (now, text) => {
  at(now);
  expect(getQuestTimeLeftText('2026-03-01T10:00')).toBe(text);
});

it('has neither a text nor an end without a start', () => {
  expect(getQuestTimeLeftText('')).toBe('');
  expect(getHasQuestEndDatePassed(getQuestEndDate(''))).toBe(false);
});

it.each([
  ['2026-01-31T12:00', 'Feb, 22nd, 2026'],
  ['2026-12-05T12:00', 'Jan, 22nd, 2027'],
  [null, ''],
])('tells the winners of an entry on %s by "%s"', (entry, date) => {
  expect(getSweepsNotifyByDate(entry)).toBe(date);
});

it.each([
  ['2026-05-31T23:59:00Z', true],
  ['2026-06-01T00:00:00Z', false],
  ['2026-04-01', true],
  ['2026-03-31', false],
  ['', false],
])('lets an account of %s take part: %s', (account, isEligible) => {
  expect(getIsUserEligibleForQuest(account, '2026-04-01', '2026-05-31T00:00:00Z')).toBe(isEligible);
  expect(getIsUserEligibleForQuest(account, null, null)).toBe(false);
});
