import { dayjs } from '#/core/i18n/dayjs';
import { t } from '#/core/i18n/I18n';

const QUEST_DAYS = 60;

/** Invalid for a start that is missing or can't be read. */
export const getQuestEndDate = (start?: string | null) =>
  dayjs(start || NaN).add(QUEST_DAYS, 'day');

export const getHasQuestEndDatePassed = (end?: dayjs.Dayjs) => !end || end.isBefore(dayjs());

const countLeft = (unit: 'day' | 'hour', count: number) =>
  t(`loyaltyV2.firstSixtyDays.${unit}${count === 1 ? '' : 's'}Left`, { [`${unit}sLeft`]: count });

/** Takes the quest's start. Empty an hour after the end. */
export const getQuestTimeLeftText = (start?: string | null) => {
  const end = getQuestEndDate(start);
  const days = end.diff(dayjs(), 'day');
  const hours = end.diff(dayjs(), 'hour');
  if (!end.isValid() || days < 0 || hours < 0) return '';
  // The library may give a negative zero.
  return days >= 1 ? countLeft('day', days) : countLeft('hour', Math.abs(hours));
};

/** Winners are told by the 22nd of the month after the entry. */
const getNotifyByDay = (entry: string | null) =>
  dayjs(entry || NaN)
    .add(1, 'month')
    .startOf('month')
    .add(21, 'day');

export const getSweepsNotifyByDate = (entry: string | null) => {
  const day = getNotifyByDay(entry);
  return day.isValid() ? day.locale(dayjs.locale()).format('MMM, Do, YYYY') : '';
};

export const getHasNotifyByDatePassed = (entry: string | null) =>
  getNotifyByDay(entry).isBefore(dayjs());

/** A time stamp's day, as it is written. */
const readDay = (text: string | null) => dayjs(text?.match(/\d{4}\D\d{1,2}\D\d{1,2}/)?.[0] ?? NaN);

export const getIsUserEligibleForQuest = (
  accountDate: string | null,
  startDate: string | null,
  lastEntryDate: string | null,
) => {
  const [account, start, last] = [accountDate, startDate, lastEntryDate].map(readDay);
  if (![account, start, last].every(day => day.isValid())) return false;
  return !account.isBefore(start) && !account.isAfter(last);
};
