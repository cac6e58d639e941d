import type { LocaleTable } from './LocaleTable';

/** Each locale is loaded when it is first needed. */
export const LOCALE_TABLES: Readonly<Record<string, () => Promise<{ table: LocaleTable }>>> = {
  en: () => import('./en/table'),
  'en-AU': () => import('./en-AU/table'),
  'en-CA': () => import('./en-CA/table'),
  'en-GB': () => import('./en-GB/table'),
  'en-NZ': () => import('./en-NZ/table'),
  'en-US': () => import('./en-US/table'),
  es: () => import('./es/table'),
  'es-ES': () => import('./es-ES/table'),
  fr: () => import('./fr/table'),
  'fr-CA': () => import('./fr-CA/table'),
  'fr-FR': () => import('./fr-FR/table'),
  it: () => import('./it/table'),
  'it-IT': () => import('./it-IT/table'),
};
