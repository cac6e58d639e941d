/*
 * Turns dates, date inputs and instalment numbers into texts of the current locale. Two global
 * choices steer it, the locale of the date library and that of the texts; `setLocale` changes them
 * together, so a pattern and the month names put into it belong to the same language. Most date
 * texts end in one shared formatter that checks validity and picks between a given English pattern
 * and the table's. Input that is no date usually gives an empty text, or null for a count of days,
 * but some functions read a missing date as now.
 */
import type { ConfigType } from 'dayjs';

import { dayjs } from './dayjs';
import { t } from './I18n';
import { formatOrdinal } from './ordinal';
import { calculateDiffTime, getTimeElapsed, getTimeRemaining } from './timeDiff';

/** Kinds of format whose patterns the locale tables hold. */
const FORMAT_TYPE = {
  NUMERIC: 'numeric',
  ISO: 'iso',
  NO_YEAR: 'noYear',
  NO_YEAR_SHORT: 'noYearShort',
  NO_YEAR_WITH_DAY: 'noYearWithDay',
  SHORT: 'short',
  SHORT_NO_YEAR: 'shortNoYear',
  DAY_OF_WEEK_AND_SHORT: 'dayOfWeekAndShort',
  DAY_OF_WEEK_AND_LONG: 'dayOfWeekAndLong',
  MONTH_AND_DAY: 'monthAndDay',
  MONTH_DAY_AND_TIME: 'monthDayAndTime',
  TIME: 'time',
  LONG: 'long',
  DEFAULT: 'default',
} as const;

/**
 * The values, not the keys: "shortNoYear" can be passed as a plain text, and it is the last part
 * of the text id under "dateFormat".
 */
type FormatType = (typeof FORMAT_TYPE)[keyof typeof FORMAT_TYPE];

/**
 * Day first; the fallback pattern of `formatAs`.
 */
const LONG_DATE = 'DD MMMM YYYY';
const LONG_DATE_MONTH_FIRST = 'MMMM DD YYYY';
/** What the date inputs hold, in every country. */
const SHORT_DATE = 'DD/MM/YYYY';

/** Where a kind is named, the pattern is the English one: other languages follow their own for that kind. */
const formatAs = (date?: ConfigType, pattern: string = LONG_DATE, kind?: FormatType) => {
  // The library reads undefined as now, so a call without a date formats today, while null is
  // invalid and gives "".
  const value = dayjs(date);
  if (!value.isValid()) return '';
  // The date library's names of English locales all begin with "en" ("en-au", "en-gb"). Without a
  // kind there is nothing to look up, so the given pattern is used in every language.
  const hasOwn = kind && !dayjs.locale().startsWith('en');
  // A date object keeps the locale it was made with, so it is moved to the current one before its
  // month is written.
  return value.locale(dayjs.locale()).format(hasOwn ? t(`dateFormat.${kind}`) : pattern);
};

/**
 * The check for a missing date comes first, or undefined would be formatted as today; 0 counts as
 * missing too. No kind is passed on, since the pattern already comes from the current locale's
 * table.
 */
const formatWithI18n = (date: ConfigType, type: FormatType = FORMAT_TYPE.DEFAULT) =>
  date && dayjs(date).isValid() ? formatAs(date, t(`dateFormat.${type}`)) : '';

/** Texts and numbers give "": they haven't been read as dates yet. */
const formatDateValue = (date: unknown, pattern: string, kind: FormatType) =>
  dayjs.isDayjs(date) || date instanceof Date ? formatAs(date, pattern, kind) : '';

const formatAsDate = (date: unknown) => formatDateValue(date, LONG_DATE, FORMAT_TYPE.LONG);

/**
 * The country matters in English only. Other languages follow their own pattern for this kind, so
 * a US order in Spanish isn't turned to month first.
 */
const formatAsOrderDateFull = (date: unknown, country?: string | null) =>
  formatDateValue(
    date,
    country === 'US' ? 'ddd, MMMM DD' : 'ddd, DD MMMM',
    FORMAT_TYPE.NO_YEAR_WITH_DAY,
  );

/** Strictly, or 31/02/1990 would pass as 3 March. */
const readShortDate = (text: string) => dayjs(text, SHORT_DATE, true);

/**
 * Makes a converter for one pattern. It doesn't check the date that was read: "31/02/1990" comes
 * out as "Invalid Date", not as an empty text, and callers have to expect that.
 */
const convertShort = (pattern: string) => (text?: string | null) =>
  text ? readShortDate(text).format(pattern) : '';

export const convertShortToIso = convertShort('YYYY-MM-DD');

/**
 * Goes through `formatAs`, so unlike the converters above it gives "" for a day that doesn't
 * exist, and languages other than English use their own long pattern.
 */
const formatAsPreferredDateByCountry = (text?: string | null, country?: string | null) =>
  text
    ? formatAs(
        readShortDate(text),
        country === 'US' ? LONG_DATE_MONTH_FIRST : LONG_DATE,
        FORMAT_TYPE.LONG,
      )
    : '';

/**
 * Each kind of missing value is named, because 0 is a valid moment and must not be dropped with
 * them. A number is taken as milliseconds.
 */
const convertUnixToShort = (date?: ConfigType) =>
  date === undefined || date === null || date === '' ? '' : dayjs(date).format(SHORT_DATE);

/** When an instalment of an order that is charged as it ships falls due. The first instalment has index 0. */
const convertChargeAtShipInstallmentDateToText = (
  index: number,
  paymentUpFront: boolean,
  interval?: string | null,
) => {
  const group = 'orders.paymentSchedule';
  // Whatever isn't fortnightly, null included, counts as monthly.
  const isFortnightly = interval === 'FORTNIGHTLY';
  // Intervals between the order being ready and this payment. With a first payment up front, index
  // 0 is due at once; otherwise it already waits one interval.
  const intervals = paymentUpFront ? index : index + 1;
  // Weeks or months. Index 1 without an up-front payment is 2 intervals: 4 weeks, or 2 months.
  const intervalNumber = isFortnightly ? intervals * 2 : intervals;
  // A function, so that the month is looked up for monthly plans only.
  const month = () =>
    intervals > 1
      ? t(`${group}.monthPlural`, { term: '' }).trim()
      : t(`${group}.month`, { count: 1 });
  // Weeks need no singular: the number is 2 or more, except for a payment due at once, whose text
  // reads "When order is ready".
  const paymentInterval = isFortnightly ? t(`${group}.weekPlural`) : month();
  const first = paymentUpFront ? '1' : 'Npuf1';
  // Three texts: one for a first payment up front, one for a first payment that waits an interval
  // ("2 weeks after order is ready"), and one shared by all later payments.
  return t(`${group}.chargeAtShip.installmentDueDate${index > 0 ? 'X' : first}`, {
    intervalNumber,
    paymentInterval,
  });
};

/** "1st payment", "2e paiement", "Final payment". */
const installmentDateTitleText = (number: number, mayBeFinal: boolean, isLast: boolean) => {
  const group = 'orders.installmentPayment.paymentTextMap';
  // Both flags are needed. Where a plan may not call a payment final, the last one is numbered
  // like the others.
  return mayBeFinal && isLast
    ? t(`${group}.final`)
    : `${formatOrdinal(number)} ${t(`${group}.payment`)}`;
};

/** Always in the past: a time ahead comes from a clock that is off. */
const formatAsRelativeTime = (date: ConfigType) => {
  if (!dayjs(date).isValid()) return '';
  // The language's own frame for the past, such as "il y a %s" in French.
  const past = dayjs.Ls[dayjs.locale()].relativeTime.past ?? '%s ago';
  // `fromNow(true)` leaves out "ago" or "in", so the bare "12 jours" can be set into the frame of
  // the past even if the date lies ahead.
  return past.replace('%s', dayjs(date).locale(dayjs.locale()).fromNow(true));
};

/**
 * Compares days in the device's zone. Without a date it compares now with now, which is true.
 */
const isToday = (date?: ConfigType) => dayjs().isSame(date, 'day');

/**
 * A time without an offset is read as UTC. The limit itself still counts, and so does a time
 * ahead, whose difference is negative.
 */
const activeNow = (time: ConfigType, milliseconds: number) =>
  dayjs().diff(dayjs.utc(time)) <= milliseconds;

/**
 * Cut off towards zero, so 0 means less than a day away on either side: 12 hours ago gives 0, not
 * -1. Only a day or more in the past gives a negative number.
 */
const getDaysRemaining = (date: ConfigType) =>
  dayjs(date).isValid() ? dayjs(date).diff(dayjs(), 'day') : null;

/**
 * The mirror of `getDaysRemaining`: 50 hours ago gives 2, and a date more than a day ahead gives a
 * negative number.
 */
const getDaysElapsed = (date: ConfigType) =>
  dayjs(date).isValid() ? dayjs().diff(date, 'day') : null;

/**
 * The one object through which screens and tests reach these functions. The two LM formats are
 * made by `convertShort`, so their order of day and month is fixed in every language, and a day
 * that doesn't exist isn't turned into "".
 */
export const dateFormatter = {
  FORMAT_TYPE,
  formatWithI18n,
  formatAs,
  formatAsDate,
  formatAsOrderDate: formatAsDate,
  formatAsOrderDateFull,
  formatAsPreferredDateByCountry,
  convertShortToIso,
  convertShortToLMFormat: convertShort(LONG_DATE),
  convertShortToLMLongFormat: convertShort(LONG_DATE_MONTH_FIRST),
  convertUnixToShort,
  convertChargeAtShipInstallmentDateToText,
  installmentDateTitleText,
  formatAsRelativeTime,
  isToday,
  activeNow,
  getDaysRemaining,
  getDaysElapsed,
  getTimeRemaining,
  getTimeElapsed,
  calculateDiffTime,
};
