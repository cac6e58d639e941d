export const DAY = 86_400_000;

export const timeFromNow = (days: number) => new Date(Date.now() + days * DAY).toISOString();

/** Without a time of day: "2026-03-01". */
export const dateFromNow = (days: number) => timeFromNow(days).slice(0, 10);

export const addDays = (date: string, days: number) =>
  new Date(Date.parse(date) + days * DAY).toISOString().slice(0, 10);

/** The same day of another month, or that month's last. */
export const addMonths = (date: string, months: number) => {
  const [year, month, day] = date.split('-').map(Number);
  const lastDay = new Date(Date.UTC(year, month + months, 0)).getUTCDate();
  return new Date(Date.UTC(year, month - 1 + months, Math.min(day, lastDay)))
    .toISOString()
    .slice(0, 10);
};
