/*
 * Defines the date and time patterns for the French locale, written as format tokens and not as
 * finished text. Day comes before month in the display patterns, and times use the 24-hour clock;
 * the iso pattern alone puts the year first.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * In these Moment-style tokens, MMM is the short month name and MMMM the full one, ddd and dddd do
 * the same for weekdays, and Do is the day with its ordinal form. For 5 March 2031 at 14:07,
 * numeric gives 05/03/2031, iso gives 2031-03-05 and time gives 14:07. Case matters: MM is the
 * month and mm the minutes. Several keys share a pattern, such as noYearShort, shortNoYear and
 * monthAndDay, or long and default, so changing one leaves its twins as they were.
 */
export const dateFormat: LocaleTable = {
  numeric: 'DD/MM/YYYY',
  iso: 'YYYY-MM-DD',
  noYear: 'Do MMMM',
  noYearShort: 'Do MMM',
  noYearWithDay: 'ddd Do MMM',
  short: 'Do MMM YYYY',
  shortNoYear: 'Do MMM',
  long: 'Do MMMM YYYY',
  default: 'Do MMMM YYYY',
  dayOfWeekAndShort: 'ddd Do MMM YYYY',
  dayOfWeekAndLong: 'dddd Do MMMM YYYY',
  monthAndDay: 'Do MMM',
  monthDayAndTime: 'Do MMM HH:mm',
  time: 'HH:mm',
};
