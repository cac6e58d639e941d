/*
 * Date and time patterns for Italian, with the day before the month and a 24-hour clock; iso alone
 * starts with the year.
 */
import type { LocaleTable } from '../LocaleTable';

export const dateFormat: LocaleTable = {
  numeric: 'DD/MM/YYYY',
  iso: 'YYYY-MM-DD',
  noYear: 'D MMMM',
  noYearShort: 'D MMM',
  noYearWithDay: 'ddd D MMM',
  short: 'D MMM YYYY',
  shortNoYear: 'D MMM',
  long: 'D MMMM YYYY',
  default: 'D MMMM YYYY',
  dayOfWeekAndShort: 'ddd D MMM YYYY',
  dayOfWeekAndLong: 'dddd D MMMM YYYY',
  monthAndDay: 'D MMM',
  monthDayAndTime: 'D MMM HH:mm',
  time: 'HH:mm',
};
