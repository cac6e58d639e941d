/*
 * Checks the date texts of the app against the real locale tables and the real date library, with
 * the clock held at one moment. The locale is chosen once for the whole run and not before each
 * test, so a test that switches it puts en-AU back at its end. Dates are given relative to the
 * held clock wherever an age or a countdown is read, which keeps the expected numbers fixed.
 */
import { dateFormatter } from './dateFormatter';
import { dayjs } from './dayjs';
import { setLocale } from './locale';

const { FORMAT_TYPE } = dateFormatter;

// Enough for the lookups of texts; the default region is read only when a locale is chosen by
// region, which doesn't happen here.
jest.mock('#/core/config/settings', () => ({ settings: { appName: 'Lumora' } }));

beforeAll(() => setLocale('en-AU'));
beforeEach(() => {
  // A Tuesday. Noon in UTC falls on 5 March in each zone from UTC-12 to just short of UTC+12, so
  // the local day is the same on nearly any machine.
  jest.useFakeTimers({ now: new Date('2024-03-05T12:00:00Z') });
});
afterEach(() => jest.useRealTimers());

/**
 * A negative amount lies in the past.
 */
const fromNow = (amount: number, unit: 'hour' | 'minute' | 'day') => dayjs().add(amount, unit);

// The patterns come from the table of en-AU. Without a kind, the default one is taken.
test('dates follow the pattern of their kind', () => {
  expect(dateFormatter.formatWithI18n('2024-03-05', FORMAT_TYPE.NO_YEAR)).toBe('5th March');
  expect(dateFormatter.formatWithI18n('2024-03-05')).toBe('05 March 2024');
  expect(dateFormatter.formatWithI18n('2024-03-05', FORMAT_TYPE.DAY_OF_WEEK_AND_SHORT)).toBe(
    'Tue, 05 Mar 2024',
  );
});

// The first of a month shows where a language uses an ordinal: French writes "1er", Italian and
// Spanish a plain 1. The two French locales must agree, which needs the ordinal that `dayjs.ts`
// copies to Canadian French.
test.each([
  ['en-AU', 'March 01, 2024', 'Friday, 1st March 2024', 'Fri, 01 March'],
  ['fr-FR', '1er mars 2024', 'vendredi 1er mars 2024', 'ven. 1er mars'],
  ['fr-CA', '1er mars 2024', 'vendredi 1er mars 2024', 'ven. 1er mars'],
  ['it-IT', '1 marzo 2024', 'venerdì 1 marzo 2024', 'ven 1 mar'],
  ['es-ES', '1 de marzo de 2024', 'viernes, 1 de marzo de 2024', 'vie., 1 mar'],
])('%s writes dates in its own way', async (locale, long, withDay, ofOrder) => {
  await setLocale(locale);
  const date = dayjs('2024-03-01');
  // The first call names both a pattern and a kind: English keeps the pattern, the others take
  // their own for that kind. The second takes its pattern from the table in every language.
  expect([
    dateFormatter.formatAs(date, 'MMMM DD, YYYY', FORMAT_TYPE.LONG),
    dateFormatter.formatWithI18n(date, FORMAT_TYPE.DAY_OF_WEEK_AND_LONG),
    dateFormatter.formatAsOrderDateFull(date),
  ]).toEqual([long, withDay, ofOrder]);
  await setLocale('en-AU');
});

// `formatWithI18n` treats 0 and a missing date as nothing, whereas `formatAs` and `isToday` called
// without a date mean the present moment.
test('what is no date reads as nothing; no date at all is now', () => {
  for (const date of [undefined, null, '', 0, 'soon']) {
    expect(dateFormatter.formatWithI18n(date)).toBe('');
  }
  expect(dateFormatter.formatAs()).toBe('05 March 2024');
  expect(dateFormatter.formatAs('soon')).toBe('');
  expect(dateFormatter.isToday()).toBe(true);
  expect(dateFormatter.isToday(fromNow(-1, 'day'))).toBe(false);
  expect(dateFormatter.getDaysRemaining('soon')).toBeNull();
  expect(dateFormatter.formatAsRelativeTime('soon')).toBe('');
});

// A text is refused even if it could be read as a date. The country changes only the order of day
// and month.
test('order dates take dates, not texts', () => {
  const date = dayjs('2024-03-05');
  expect(dateFormatter.formatAsOrderDate(date.toDate())).toBe('05 March 2024');
  expect(dateFormatter.formatAsOrderDate('2024-03-05')).toBe('');
  expect(dateFormatter.formatAsOrderDateFull(date)).toBe('Tue, 05 March');
  expect(dateFormatter.formatAsOrderDateFull(date, 'US')).toBe('Tue, March 05');
});

// 31 February must not roll over into March. `convertShortToIso` then passes on the library's own
// words for an invalid date, while `formatAsPreferredDateByCountry` checks first and gives an
// empty text.
test('the text of a date input is read day first, and strictly', () => {
  expect(dateFormatter.convertShortToIso('05/03/2024')).toBe('2024-03-05');
  expect(dateFormatter.convertShortToIso('')).toBe('');
  expect(dateFormatter.convertShortToIso('31/02/1990')).toBe('Invalid Date');
  expect(dateFormatter.formatAsPreferredDateByCountry('31/12/1990', 'US')).toBe('December 31 1990');
  expect(dateFormatter.formatAsPreferredDateByCountry('31/12/1990')).toBe('31 December 1990');
  expect(dateFormatter.formatAsPreferredDateByCountry('31/02/1990')).toBe('');
  // Zero is a real moment here, not a missing one. The expected day is worked out and not written
  // down, because it is 1 January 1970 in UTC but still 31 December 1969 further west.
  expect(dateFormatter.convertUnixToShort(0)).toBe(dayjs(0).format('DD/MM/YYYY'));
});

// When the first payment is taken up front, instalment 0 falls due as the order is ready and
// instalment 1 one interval later. Otherwise each is one interval later: fortnightly, index 1
// gives (1 + 1) * 2 = 4 weeks.
test.each([
  ['FORTNIGHTLY', true, ['When order is ready', '2 weeks later', '4 weeks later', '6 weeks later']],
  ['FORTNIGHTLY', false, ['2 weeks after order is ready', '4 weeks later', '6 weeks later']],
  ['MONTHLY', true, ['When order is ready', '1 month later', '2 months later']],
  ['MONTHLY', false, ['1 month after order is ready', '2 months later', '3 months later']],
])('%s instalments charged at ship, first one up front: %p', (interval, upFront, texts) => {
  // The position of a text in its row is the index of the instalment.
  const read = texts.map((_, index) =>
    dateFormatter.convertChargeAtShipInstallmentDateToText(index, upFront, interval),
  );
  expect(read).toEqual(texts);
});

// 11, 12, 13 and 111 take "th" although they end in 1, 2 or 3, while 21 and 101 take "st". "Final"
// needs both flags: a title that may be final but isn't the last is numbered.
test('instalment titles', () => {
  const title = (number: number) => dateFormatter.installmentDateTitleText(number, true, false);
  expect([1, 2, 3, 4, 11, 12, 13, 21, 101, 111].map(title).join()).toBe(
    '1st payment,2nd payment,3rd payment,4th payment,11th payment,12th payment,13th payment,21st payment,101st payment,111th payment',
  );
  expect(dateFormatter.installmentDateTitleText(4, true, true)).toBe('Final payment');
});

// Instalments have ordinals of their own, apart from those of days: Spanish writes "1.er" here but
// a plain 1 in its dates.
test.each([
  ['en-US', '12 days ago', '1st payment,2nd payment,3rd payment'],
  ['en-CA', '12 days ago', '1st payment,2nd payment,3rd payment'],
  ['fr-FR', 'il y a 12 jours', '1er paiement,2e paiement,3e paiement'],
  ['fr-CA', 'il y a 12 jours', '1er paiement,2e paiement,3e paiement'],
  ['it-IT', '12 giorni fa', '1º pagamento,2º pagamento,3º pagamento'],
  ['es-ES', 'hace 12 días', '1.er pago,2.º pago,3.er pago'],
])('%s tells ages and ordinals in its language', async (locale, age, titles) => {
  await setLocale(locale);
  expect(dateFormatter.formatAsRelativeTime(fromNow(-12, 'day'))).toBe(age);
  // Twelve days ahead reads the same as twelve days back, because the wording for the past is used
  // in both directions.
  expect(dateFormatter.formatAsRelativeTime(fromNow(12, 'day'))).toBe(age);
  expect([1, 2, 3].map(n => dateFormatter.installmentDateTitleText(n, false, false)).join()).toBe(
    titles,
  );
  await setLocale('en-AU');
});

// Parts of a day are cut off towards zero: 36 hours are 1 day, 12 hours ago is 0 days, and 50
// hours are 2 days. The limit of `activeNow` is in milliseconds, here one hour.
test('days count whole, ages in words', () => {
  expect(dateFormatter.getDaysRemaining(fromNow(36, 'hour'))).toBe(1);
  expect(dateFormatter.getDaysRemaining(fromNow(-12, 'hour'))).toBe(0);
  expect(dateFormatter.getDaysElapsed(fromNow(-50, 'hour'))).toBe(2);
  expect(dateFormatter.formatAsRelativeTime(fromNow(-2, 'hour'))).toBe('2 hours ago');
  expect(dateFormatter.activeNow(fromNow(-59, 'minute'), 3600000)).toBe(true);
  expect(dateFormatter.activeNow(fromNow(-61, 'minute'), 3600000)).toBe(false);
});

// `asDays` counts the whole span, and `hours` is what is left after the days: 45 * 24 + 3 hours
// give 45 and 3. The weeks are those of the whole span too, 45 / 7 cut to 6.
test('a countdown joins whole days with the hours of the whole span', () => {
  const span = dateFormatter.getTimeRemaining(fromNow(45 * 24 + 3, 'hour').toISOString());
  expect(span).toMatchObject({ asDays: 45, hours: 3, minutes: 0, weeks: 6, months: 1 });
  const past = dateFormatter.getTimeRemaining(fromNow(-1, 'hour').toISOString());
  // The set is {0} only if each field is 0, so a countdown stops at zero and doesn't turn
  // negative.
  expect(new Set(Object.values(past))).toEqual(new Set([0]));
  expect(dateFormatter.getTimeElapsed(fromNow(-1, 'hour')).asMinutes).toBe(60);
  expect(dateFormatter.getTimeRemaining('soon').hours).toBeNaN();
});

// The clock stands at 12:00 UTC, so 13:00 without an offset is 60 minutes away only when read as
// UTC. The second text is written in the device's own time and must be read back the same way,
// whatever the offset of the named zone.
test('a time without an offset counts as UTC, or as the device time when a zone is named', () => {
  expect(dateFormatter.getTimeRemaining('2024-03-05T13:00:00').asMinutes).toBe(60);
  const local = dayjs().add(1, 'hour').format('YYYY-MM-DDTHH:mm:ss');
  expect(dateFormatter.getTimeRemaining(local, 'America/New_York').asMinutes).toBe(60);
});
