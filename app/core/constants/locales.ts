import type { CountryCode } from './regions';

/** The locale of a country as long as none has been chosen. */
export const DEFAULT_LANGUAGE_BY_COUNTRY_CODE: Record<CountryCode, string> = {
  AU: 'en-AU',
  CA: 'en-CA',
  GB: 'en-GB',
  FR: 'fr-FR',
  NZ: 'en-NZ',
  US: 'en-US',
  IT: 'it-IT',
  ES: 'es-ES',
};

/** "fr-CA" and the bare languages have no country here. */
export const DEFAULT_COUNTRY_CODE_BY_LOCALE: Partial<Record<string, CountryCode>> = {
  'en-AU': 'AU',
  'en-CA': 'CA',
  'en-GB': 'GB',
  'fr-FR': 'FR',
  'en-NZ': 'NZ',
  'en-US': 'US',
  'it-IT': 'IT',
  'es-ES': 'ES',
};

/** Locale segments that service links and store records may carry. */
export const VALID_LOCALE_CODES = [
  'en-AU',
  'en-NZ',
  'en-US',
  'en-GB',
  'en-CA',
  'en',
  'us',
  'au',
  'nz',
  'uk',
  'fr-CA',
  'fr-FR',
  'fr',
  'it-IT',
  'it',
  'es-ES',
  'es',
];

/** Locales of the content pages. */
export const BUILDER_LOCALES = [
  'en-AU',
  'en-NZ',
  'en-US',
  'en-GB',
  'en-CA',
  'fr-CA',
  'it-IT',
  'fr-FR',
  'es-ES',
];
