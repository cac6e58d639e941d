import type { ConfigType } from 'dayjs';
import type { Duration } from 'dayjs/plugin/duration';

import { dayjs } from './dayjs';
import { getWholeNumber } from './money';

/** A span of time, first split into parts, then whole in each unit. Never below 0. */
export interface TimeDiff {
  years: number;
  months: number;
  weeks: number;
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
  asYears: number;
  asMonths: number;
  asWeeks: number;
  asDays: number;
  asHours: number;
  asMinutes: number;
  asSeconds: number;
}

export const calculateDiffTime = (span: Duration): TimeDiff => {
  const isInvalid = Number.isNaN(span.asMilliseconds());
  const whole = (value: number) => (isInvalid ? NaN : getWholeNumber(value));
  return {
    years: whole(span.years()),
    months: whole(span.months()),
    weeks: whole(span.asWeeks()),
    days: whole(span.days()),
    // The library counts a month as 30 days and 10 hours, which would shift the hours of a countdown.
    hours: whole(span.asHours()) % 24,
    minutes: whole(span.asMinutes()) % 60,
    seconds: whole(span.asSeconds()) % 60,
    asYears: whole(span.asYears()),
    asMonths: whole(span.asMonths()),
    asWeeks: whole(span.asWeeks()),
    asDays: whole(span.asDays()),
    asHours: whole(span.asHours()),
    asMinutes: whole(span.asMinutes()),
    asSeconds: whole(span.asSeconds()),
  };
};

/** A text without an offset counts as UTC, or as the device's time when a zone is named. */
const millisecondsUntil = (time: ConfigType, timeZone?: string) =>
  (timeZone || dayjs.isDayjs(time) ? dayjs(time) : dayjs.utc(time)).diff(dayjs());

export const getTimeRemaining = (time: ConfigType, timeZone?: string) =>
  calculateDiffTime(dayjs.duration(millisecondsUntil(time, timeZone)));

export const getTimeElapsed = (time: ConfigType, timeZone?: string) =>
  calculateDiffTime(dayjs.duration(-millisecondsUntil(time, timeZone)));
