import { dateFormatter } from '#/core/i18n/dateFormatter';
import { dayjs } from '#/core/i18n/dayjs';
import { t } from '#/core/i18n/I18n';
import type { GroupPointChallenge } from '../types';

// A challenge's times end with the zone in which its days are counted:
// "2026-12-01T10:00:00-05:00[America/New_York]".

const TIMES_UP = 'times up';

const getTimestampAndTimezone = (stamp: string): [timestamp: string, timezone: string] => {
  const [timestamp, timezone = ''] = stamp.split('[');
  return [timestamp, timezone.replace(']', '')];
};

/** The same in every zone, and known at once: working out a zone takes long. */
const getInstant = (stamp: string) => Date.parse(getTimestampAndTimezone(stamp)[0]);

const getTimezoneDate = (stamp: string) => {
  const [timestamp, timezone] = getTimestampAndTimezone(stamp);
  return dayjs(timestamp).tz(timezone || undefined);
};

/** Negative after the end. */
export const getGPCMinutesLeft = (endTime: string) =>
  Math.trunc((getInstant(endTime) - Date.now()) / 60_000);

/** Whole days, as the challenge's zone counts them. */
export const getGPCDaysLeft = (endTime: string) => {
  const [, timezone] = getTimestampAndTimezone(endTime);
  return getTimezoneDate(endTime).diff(dayjs().tz(timezone || undefined), 'day') || 0;
};

export const getGPCNumDays = ({ startTime, endTime }: GroupPointChallenge) =>
  getTimezoneDate(endTime).diff(getTimezoneDate(startTime), 'day');

/** Asked at each change of the store. */
export const getGPCHasEnded = (endTime?: string | null) =>
  !endTime || getInstant(endTime) <= Date.now();

const getZeroDays = () =>
  (dayjs.Ls[dayjs.locale()].relativeTime.dd ?? '%d days').replace('%d', '0');

/** In the words of the current locale: "3 days". Less than an hour reads as an hour. So rounded, it needs no zone. */
const getGPCTimeLeft = (endTime: string, zeroDays = false) => {
  const minutes = getGPCMinutesLeft(endTime);
  if (minutes <= 0) return zeroDays ? getZeroDays() : TIMES_UP;
  const now = dayjs.utc();
  return now.add(Math.max(minutes, 60), 'minute').from(now, true);
};

export const getGPCRemainingTimeText = (endTime: string, zeroDays = false) => {
  const remainingTime = getGPCTimeLeft(endTime, zeroDays);
  return remainingTime === TIMES_UP
    ? t('loyaltyV2.gpc.timesUp')
    : t('loyaltyV2.gpc.remainingTime', { remainingTime });
};

export const getGPCEndsInText = (endTime: string, zeroDays = false) =>
  t('loyaltyV2.gpc.endTime', { endTime: getGPCTimeLeft(endTime, zeroDays) });

export const getFormattedEndDate = (endTime: string) =>
  dateFormatter.formatAs(
    getTimezoneDate(endTime),
    'dddd DD MMMM YYYY',
    dateFormatter.FORMAT_TYPE.DAY_OF_WEEK_AND_LONG,
  );
