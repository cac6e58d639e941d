import type { LocaleTable } from './LocaleTable';

/** Each locale is a file of its own, fetched when it is first needed. */
export const LOCALE_TABLES: Readonly<Record<string, () => Promise<{ table: LocaleTable }>>> = {
  en: () => import('./en/table'),
};
