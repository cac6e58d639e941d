import { dateFormatter } from '#/core/i18n/dateFormatter';
import { dayjs } from '#/core/i18n/dayjs';
import { days } from './constants';
import type { PayDay } from './types';

const WEEK = ['SUNDAY', ...Object.values(days), 'SATURDAY'];

/** Sunday is 0. */
export const getWeekdayNumber = (day: PayDay) => WEEK.indexOf(day);

/** As it stands within a sentence: "Monday", "lundi". */
export const getWeekdayName = (day: PayDay) =>
  dateFormatter.formatAs(dayjs().day(getWeekdayNumber(day)), 'dddd');
