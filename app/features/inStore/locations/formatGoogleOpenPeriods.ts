import type { OpeningPeriod, OpenPeriod } from './types';

/** "0930" reads "09:30", or "9:30 AM". */
export const formatTimeStr = (time: string, twelveHour = false) => {
  const [hours, minutes] = [time.slice(0, 2), time.slice(2)];
  if (!twelveHour) return `${hours}:${minutes}`;
  return `${Number(hours) % 12 || 12}:${minutes} ${Number(hours) >= 12 ? 'PM' : 'AM'}`;
};

const AFTER_THE_WEEK = 7;

export const formatGoogleOpenPeriods = (
  periods: readonly OpenPeriod[],
  twelveHour: boolean,
): OpeningPeriod[] => {
  const format = (time?: string) => (time ? formatTimeStr(time, twelveHour) : null);
  return (
    periods
      .map(({ open, close }) => ({
        day: close?.day,
        open: format(open?.time),
        close: format(close?.time),
      }))
      // oxlint-disable-next-line unicorn/no-array-sort -- the list is new
      .sort((a, b) => (a.day ?? AFTER_THE_WEEK) - (b.day ?? AFTER_THE_WEEK))
  );
};
