const DAY = 86_400_000;

export const timeFromNow = (days: number) => new Date(Date.now() + days * DAY).toISOString();

/** Without a time of day: "2026-03-01". */
export const dateFromNow = (days: number) => timeFromNow(days).slice(0, 10);

export const addDays = (date: string, days: number) =>
  new Date(Date.parse(date) + days * DAY).toISOString().slice(0, 10);
