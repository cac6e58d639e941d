import { dateFormatter } from './dateFormatter';
import { setLocale } from './locale';

jest.mock('#/core/config/settings', () => ({ settings: { appName: 'Lumora' } }));

/** Jest hands tests a copy of the environment. Only the real one moves the clock's zone. */
const { env } = process.getBuiltinModule('node:process');
const zoneBefore = env.TZ;

beforeAll(() => setLocale('en-AU'));
afterEach(() => jest.useRealTimers());
afterAll(() => {
  if (zoneBefore === undefined) delete env.TZ;
  else env.TZ = zoneBefore;
});

/** The clock reads `now` there. On the day between the due dates it changes to or from summer time. */
describe.each([
  ['behind UTC, into summer time', 'America/Los_Angeles', '2024-03-09T23:30', [9, 10, 11], 'March'],
  ['behind UTC, out of it', 'America/Los_Angeles', '2024-11-02T23:30', [2, 3, 4], 'November'],
  ['ahead of UTC, into it', 'Pacific/Auckland', '2024-09-28T00:30', [28, 29, 30], 'September'],
  ['ahead of UTC, out of it', 'Pacific/Auckland', '2024-04-06T00:30', [6, 7, 8], 'April'],
  ['in Europe, into it', 'Europe/Madrid', '2024-03-30T00:30', [30, 31], 'March'],
])('%s', (_, zone, now, days, month) => {
  const toText = (day: number) => `${now.slice(0, 8)}${String(day).padStart(2, '0')}`;

  beforeEach(() => {
    env.TZ = zone;
    jest.useFakeTimers({ now: new Date(now) });
  });

  it('keeps a due date on its day', () => {
    const read = days.map(day => dateFormatter.formatWithI18n(toText(day)));
    expect(read).toEqual(days.map(day => `${String(day).padStart(2, '0')} ${month} 2024`));
    expect(days.map(day => dateFormatter.isToday(toText(day)))).toEqual(
      days.map((_day, index) => index === 0),
    );
  });

  it('counts days by the calendar and time by the clock', () => {
    const time = now.slice(10);
    expect(days.map(day => dateFormatter.getDaysRemaining(toText(day) + time))).toEqual(
      days.map((_day, index) => index),
    );
    const end = new Date(Date.now() + 50 * 3600 * 1000).toISOString();
    expect(dateFormatter.getTimeRemaining(end)).toMatchObject({ asDays: 2, hours: 2, minutes: 0 });
  });
});
