/*
 * Date and time patterns kept beside the translated text, so day, month and year order can follow
 * the locale.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * In Moment-style tokens, 5 March 2024 at 14:30 gives 05/03/2024 for numeric, 5th March for
 * noYear, Tuesday, 5th March 2024 for dayOfWeekAndLong, and Mar 5 2:30PM for monthDayAndTime.
 * Letter case carries meaning: MM is the month while mm is minutes, and A prints PM where a prints
 * pm. The default and long patterns are equal but are separate keys, so a change to one leaves the
 * other as it was.
 */
export const dateFormat: LocaleTable = {
  numeric: 'DD/MM/YYYY',
  iso: 'YYYY-MM-DD',
  noYear: 'Do MMMM',
  noYearShort: 'Do MMM',
  noYearWithDay: 'ddd, MMM DD',
  short: 'DD MMM YYYY',
  shortNoYear: 'DD MMM',
  long: 'DD MMMM YYYY',
  default: 'DD MMMM YYYY',
  dayOfWeekAndShort: 'ddd, DD MMM YYYY',
  dayOfWeekAndLong: 'dddd, Do MMMM YYYY',
  monthAndDay: 'MMM D',
  monthDayAndTime: 'MMM D h:mmA',
  time: 'h:mma',
};
