import { dayjs } from '#/core/i18n/dayjs';

/** By the phone's calendar. A date that has passed counts as today. */
export const daysUntil = (dueDate: string) =>
  Math.max(dayjs(dueDate).diff(dayjs().startOf('day'), 'day'), 0);
