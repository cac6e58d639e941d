/*
 * Checks which locale is chosen from region, country and device languages, and that texts, dates
 * and the request context then agree on it. The device languages are mocked, while the tables and
 * the date library are real. The choice is kept in shared state, so the cases read it back after
 * waiting for the change, and one test starts two changes together to see which one stays.
 */
import type { CountryCode, Region } from '#/core/constants/regions';
import { getCurrentLocale } from '#/core/requests/context';
import { getDeviceLanguages } from '#/platform/device/deviceLanguages';
import { dayjs } from './dayjs';
import { I18n, t } from './I18n';
import { existingLocales, initialiseLocale, latestLocales, setLocale } from './locale';

// The default region decides where neither country nor device does: North America leads to en-US
// in the rows below.
jest.mock('#/core/config/settings', () => ({
  settings: { appName: 'Lumora', membershipName: 'Crest', defaultRegion: 'NORTH_AMERICA' },
}));
jest.mock('#/platform/device/deviceLanguages', () => ({ getDeviceLanguages: jest.fn() }));

// The device is asked only where the region offers a choice and the country is unknown or Canada.
// Even then its first language must be met: with "en", "fr-CA", "en-CA" the first supported one is
// fr-CA, which doesn't begin with "en", so Canada's default en-CA is taken. A bare "fr" is met by
// fr-CA.
test.each<[Region, CountryCode | null, string[], string]>([
  ['OCEANIA', 'NZ', ['fr-CA'], 'en-NZ'],
  ['NORTH_AMERICA', 'US', ['fr-CA'], 'en-US'],
  ['NORTH_AMERICA', 'CA', ['fr', 'fr-CA'], 'fr-CA'],
  ['NORTH_AMERICA', 'CA', ['en-US', 'fr-CA'], 'en-CA'],
  ['NORTH_AMERICA', 'CA', ['en', 'fr-CA', 'en-CA'], 'en-CA'],
  ['NORTH_AMERICA', null, [], 'en-US'],
  ['EUROPE', 'FR', ['en-GB'], 'fr-FR'],
  ['EUROPE', null, ['it-IT'], 'it-IT'],
  ['EUROPE', null, ['de-DE', 'it-IT'], 'en-US'],
])('%s, %s on a device in %p speaks %s', async (region, country, languages, locale) => {
  jest.mocked(getDeviceLanguages).mockReturnValue(languages);
  await initialiseLocale(region, country);
  // Both places are read, because the translator and the request context are set in separate
  // steps.
  expect([I18n.currentLocale(), getCurrentLocale()]).toEqual([locale, locale]);
});

// "Do" writes the ordinal of the day, which en-CA gets from `dayjs.ts`. An unknown code becomes
// the locale of the texts and finds none, but the date library stays with the last language it
// knew.
test('dates speak the language of the texts, and keep theirs for an unknown code', async () => {
  const format = () => dayjs('2024-03-05').format('Do MMMM');
  await setLocale('en-CA');
  expect(format()).toBe('5th March');
  await setLocale('it-IT');
  expect(format()).toBe('5º marzo');
  await setLocale('xx');
  expect(format()).toBe('5º marzo');
  expect(t('errors.whoops')).toBe('[missing "xx.errors.whoops" translation]');
});

// Both calls run up to their first wait before either goes on, so the second has already replaced
// the wanted locale when the first resumes. The first then changes neither the texts nor the
// request context.
test('of two choices at once, the later one holds', async () => {
  jest.mocked(getDeviceLanguages).mockReturnValue([]);
  await Promise.all([initialiseLocale('EUROPE', 'ES'), initialiseLocale('OCEANIA', 'AU')]);
  expect([I18n.currentLocale(), getCurrentLocale()]).toEqual(['en-AU', 'en-AU']);
});

// Compares the order as well, so a new locale must stand at the same place in both lists.
test('every regional locale has its fallbacks', () => {
  expect(latestLocales).toEqual(existingLocales);
});
