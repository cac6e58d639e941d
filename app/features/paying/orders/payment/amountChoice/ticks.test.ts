import { dayjs } from '#/core/i18n/dayjs';
import { defaultSelected, isCheckedInstallmentsValid } from './ticks';

/** Instalments due in so many days; null is deferred. */
const due = (days: (number | null)[]) =>
  days.map(day => ({
    dueDate: day === null ? null : dayjs().add(day, 'day').startOf('day').toDate(),
    overdue: day !== null && day < 0,
    isNextDue: day !== null && day === days[0],
  }));

const toTicks = (marks: string) => marks.split('').map(mark => mark === 'x');

describe.each([0, 23])('at %d hours 59', hour => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 15, hour, 59) }));
  afterEach(() => jest.useRealTimers());

  test.each([
    [[-14, 0, 14], '-x-'],
    [[-14, -1, 1], 'xx-'],
    [[1, 1, 15], 'xx-'],
    [[null, null], 'x-'],
  ])('of %j the first ticks are %s', (days, marks) => {
    expect(defaultSelected(due(days))).toEqual(toTicks(marks));
  });
});

test.each([
  [[0, 30], '--', false],
  [[0, 30], '-x', false],
  [[0, 30], 'xx', true],
  [[0, 0], '-x', false],
  [[-28, -14, 0], '--x', true],
  [[-28, -14], '-x', true],
  [[-14, 1], '-x', false],
  [[-14, 0, 14], '-xx', false],
  [[null, null], '-x', true],
])('of %j the ticks %s are valid: %s', (days, marks, isValid) => {
  expect(isCheckedInstallmentsValid(due(days), toTicks(marks))).toBe(isValid);
});
