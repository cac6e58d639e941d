import type { Dayjs } from 'dayjs';

import type { PayDay } from './types';
import { getWeekdayNumber } from './weekdays';

const DAYS_AFTER_NEXT_PAY_DAY = [14, 28, 42];

/** When the payments of an order placed today would fall, at most four. A real order is dated by the back-end. */
export const getSampleSchedule = (day: PayDay, today: Dayjs) => {
  const untilPayDay = (getWeekdayNumber(day) - today.day() + 7) % 7;
  return [today, ...DAYS_AFTER_NEXT_PAY_DAY.map(count => today.add(untilPayDay + count, 'day'))];
};
