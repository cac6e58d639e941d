import type { LocaleTable } from '../LocaleTable';

export const dateFormat: LocaleTable = {
  numeric: 'DD/MM/YYYY',
  iso: 'YYYY-MM-DD',
  noYear: 'D [de] MMMM',
  noYearShort: 'D MMM',
  noYearWithDay: 'ddd, D MMM',
  short: 'D MMM YYYY',
  shortNoYear: 'D MMM',
  long: 'D [de] MMMM [de] YYYY',
  default: 'D [de] MMMM [de] YYYY',
  dayOfWeekAndShort: 'ddd, D MMM YYYY',
  dayOfWeekAndLong: 'dddd, D [de] MMMM [de] YYYY',
  monthAndDay: 'D MMM',
  monthDayAndTime: 'D MMM H:mm',
  time: 'H:mm',
};
