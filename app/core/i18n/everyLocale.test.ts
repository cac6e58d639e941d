/*
 * Reads a few dates and an amount in each locale that has a table and compares them with one
 * expected row. The list of cases comes from the tables themselves, so a new table is tested as
 * soon as it is added. Texts, month names and money take their locale from different places, and
 * one row shows whether they agree. The bare languages such as "es" have no fallback chain, so
 * their rows also prove that those tables hold the needed patterns and texts by themselves.
 */
import { setCurrentLocale } from '#/core/requests/context';
import { dateFormatter } from './dateFormatter';
import { setLocale } from './locale';
import { LOCALE_TABLES } from './locales/tables';
import { formatMoney } from './money';

// The translator reads its standing values from here; nothing in this test chooses a locale by
// region.
jest.mock('#/core/config/settings', () => ({ settings: { appName: 'Lumora' } }));

/** A date, the same without its year, when the second instalment is due, and an amount. */
const READS: Record<string, [string, string, string, string, string]> = {
  en: ['05 August 2024', '05 Aug', '2 weeks later', 'USD', '$1,234.50'],
  'en-AU': ['05 August 2024', '05 Aug', '2 weeks later', 'AUD', '$1,234.50'],
  'en-CA': ['August 05, 2024', '05 Aug', '2 weeks later', 'CAD', '$1,234.50'],
  'en-GB': ['05 August 2024', '05 Aug', '2 weeks later', 'GBP', '£1,234.50'],
  'en-NZ': ['05 August 2024', '05 Aug', '2 weeks later', 'NZD', '$1,234.50'],
  'en-US': ['August 05, 2024', 'Aug 05', '2 weeks later', 'USD', '$1,234.50'],
  es: ['5 de agosto de 2024', '5 ago', '2 semanas después', 'EUR', '1234,50 €'],
  'es-ES': ['5 de agosto de 2024', '5 ago', '2 semanas después', 'EUR', '1234,50 €'],
  fr: ['5 août 2024', '5 août', '2 semaines plus tard', 'EUR', '1 234,50 €'],
  'fr-CA': ['5 août 2024', '5 août', '2 semaines plus tard', 'CAD', '1 234,50 $'],
  'fr-FR': ['5 août 2024', '5 août', '2 semaines plus tard', 'EUR', '1 234,50 €'],
  it: ['5 agosto 2024', '5 ago', '2 settimane dopo', 'EUR', '1234,50 €'],
  'it-IT': ['5 agosto 2024', '5 ago', '2 settimane dopo', 'EUR', '1234,50 €'],
};

// 5 August has a one-digit day, so a row tells "05" from "5".
test.each(Object.keys(LOCALE_TABLES))('%s reads right', async locale => {
  // A table without a row in `READS` fails right here, since undefined can't be taken apart. Add
  // the row together with the table.
  const [, , , currency] = READS[locale];
  await setLocale(locale);
  // `setLocale` changes texts and dates but not the locale of the request context. In the app
  // `initialiseLocale` does that, so it is set by hand here, before the amount is formatted.
  setCurrentLocale(locale);
  // The order is that of the columns in `READS`. The currency is an input, not a result; it stands
  // here so that the whole row can be compared at once. Index 1 of a fortnightly plan paid up
  // front is one interval, 2 weeks.
  const read = [
    dateFormatter.formatWithI18n('2024-08-05'),
    dateFormatter.formatWithI18n('2024-08-05', 'shortNoYear'),
    dateFormatter.convertChargeAtShipInstallmentDateToText(1, true, 'FORTNIGHTLY'),
    currency,
    formatMoney({ amount: 1234.5, currency }),
  ];
  // Some blanks keep a number and its unit on one line.
  expect(read.map(text => text.replace(/\s/g, ' '))).toEqual(READS[locale]);
});
