/*
 * Chooses the locale from region, country and device languages, loads its tables and puts it to
 * use for texts, dates and requests. The choice falls first; then the tables of the fallback chain
 * are loaded, and only after that is the locale switched, so no text is looked up in a table that
 * is still on its way. Loading takes time and calls may overlap, so the latest wanted code is kept
 * in one shared variable and checked after the wait. Tables can also be loaded ahead of time,
 * without switching anything.
 */
import { settings } from '#/core/config/settings';
import { DEFAULT_LANGUAGE_BY_COUNTRY_CODE } from '#/core/constants/locales';
import { DEFAULT_COUNTRY_CODES_BY_REGION } from '#/core/constants/regions';
import type { CountryCode, Region } from '#/core/constants/regions';
import { setCurrentLocale } from '#/core/requests/context';
import { getDeviceLanguages } from '#/platform/device/deviceLanguages';
import { declareTextLanguage } from '#/platform/device/textLanguage';
import { dayjs } from './dayjs';
import { FALLBACK_CHAINS } from './fallbackChains';
import { I18n } from './I18n';
import { LOCALE_TABLES } from './locales/tables';

/**
 * What the device may choose from. A region without a row, such as Oceania, leaves it no choice.
 */
const DEVICE_LOCALES_BY_REGION: Partial<Record<Region, string[]>> = {
  NORTH_AMERICA: ['fr-CA', 'en-CA'],
  EUROPE: ['en-GB', 'fr-FR', 'es-ES', 'it-IT'],
};

/**
 * The date library's name for each code. A code that isn't listed leaves the library's locale as
 * it was.
 */
const DATE_LOCALES: Readonly<Record<string, string>> = {
  en: 'en',
  us: 'en',
  'en-US': 'en',
  au: 'en-au',
  'en-AU': 'en-au',
  nz: 'en-nz',
  'en-NZ': 'en-nz',
  uk: 'en-gb',
  'en-GB': 'en-gb',
  'en-CA': 'en-ca',
  'fr-CA': 'fr-ca',
  fr: 'fr',
  'fr-FR': 'fr',
  es: 'es',
  'es-ES': 'es',
  it: 'it',
  'it-IT': 'it',
};

/**
 * Kept in the same order as the rows of the fallback chains; a test compares the two lists.
 */
export const existingLocales = [
  'en-AU',
  'en-CA',
  'en-GB',
  'en-NZ',
  'en-US',
  'es-ES',
  'fr-CA',
  'fr-FR',
  'it-IT',
];

/** Every locale with texts: as many as are named above. */
export const latestLocales = Object.keys(FALLBACK_CHAINS);

/**
 * The code of the latest `setLocale` call, which may still be loading. Overlapping calls compare
 * themselves with it.
 */
let wantedLocale: string | undefined;

/**
 * Loads the whole chain side by side: en-AU needs en-AU and en. A name without a table is passed
 * over, but a load that fails rejects the whole, and `setLocale` then stops before it switches.
 */
const loadTables = (code: string) =>
  Promise.all(
    (FALLBACK_CHAINS[code] ?? [code]).map(async name => {
      if (I18n.hasTable(name)) return;
      const loaded = await LOCALE_TABLES[name]?.();
      // Asked again after the wait, because an overlapping call may have added the same table in
      // the meantime.
      if (loaded && !I18n.hasTable(name)) I18n.addTable(name, loaded.table);
    }),
  );

/** Resolves once the locale's texts are loaded and in use. The latest call wins. */
export const setLocale = async (code: string) => {
  // Set before the wait, so that an earlier call still loading can see it has been overtaken.
  wantedLocale = code;
  await loadTables(code);
  // A later call has taken over and will do the switch itself. This one still resolves, without
  // having changed the locale.
  if (wantedLocale !== code) return;
  // The cache keys don't name the locale, so old results would otherwise be shown in the new one.
  // No wait may come between here and the switch, or texts of the old locale could be cached
  // again.
  I18n.clearCache();
  I18n.defaultLocale = code;
  I18n.locale = code;
  if (DATE_LOCALES[code]) dayjs.locale(DATE_LOCALES[code]);
  // An unlisted code is declared as it is.
  declareTextLanguage(DATE_LOCALES[code] ?? code);
};

/** The locale that the device's first language asks for, where the region leaves a choice. */
const getSupportedLanguage = (region: Region, country?: CountryCode | null) => {
  const supported = DEVICE_LOCALES_BY_REGION[region];
  // A known country settles the language, except Canada, which has two.
  if (!supported || (country && country !== 'CA')) return null;
  const languages = getDeviceLanguages();
  const first = languages[0];
  const choice = languages.find(language => supported.includes(language));
  // The first supported language counts only if it fits the device's first one. "fr" with "fr-CA"
  // gives fr-CA; "en-US" with "fr-CA" gives null, so that an English speaker isn't shown French.
  // An empty list gives null too.
  return choice?.startsWith(first) ? choice : null;
};

/**
 * In order: the device's language, the default of the country, and the default of the configured
 * region's main country.
 */
const chooseLocale = (region: Region, country?: CountryCode | null) =>
  getSupportedLanguage(region, country) ??
  (country && DEFAULT_LANGUAGE_BY_COUNTRY_CODE[country]) ??
  DEFAULT_LANGUAGE_BY_COUNTRY_CODE[DEFAULT_COUNTRY_CODES_BY_REGION[settings.defaultRegion]];

/** Has the texts at hand that the start most likely chooses. */
export const preloadTexts = async () => {
  // The country isn't known yet, so only the region and the device decide. If the guess is wrong,
  // nothing is lost: the locale isn't switched, and `setLocale` loads what it still needs.
  await loadTables(chooseLocale(settings.defaultRegion));
};

export const initialiseLocale = async (region: Region, country?: CountryCode | null) => {
  const code = chooseLocale(region, country);
  await setLocale(code);
  // Skipped when a later call has overtaken this one, so that requests don't name another locale
  // than the texts.
  if (I18n.currentLocale() === code) setCurrentLocale(code);
};
