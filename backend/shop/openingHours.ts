import type { Store } from './stores';

/** Days count from 0 for Sunday; a time is four digits of the 24-hour clock. */
type Period = Record<'open' | 'close', { day: number; time: string }>;

/** From Sunday to Saturday. */
const week = (...days: string[]): Period[] =>
  days.flatMap((hours, day) => {
    const [open, close] = hours.split('-');
    return hours ? { open: { day, time: open }, close: { day, time: close } } : [];
  });

const alike = (sunday: string, workday: string, saturday = workday) =>
  week(sunday, workday, workday, workday, workday, workday, saturday);

const withLateThursday = (sunday: string, workday: string, thursday: string) =>
  week(sunday, workday, workday, workday, thursday, workday, workday);

const HIGH_STREET: Record<string, Period[]> = {
  US: alike('1100-1800', '1000-2000', '1000-1900'),
  CA: week(
    '1000-1700',
    '1000-1800',
    '1000-1800',
    '1000-1800',
    '1000-2100',
    '1000-2100',
    '0900-1700',
  ),
  AU: withLateThursday('1000-1700', '0930-1800', '0930-2100'),
  NZ: alike('1000-1600', '0900-1730', '0900-1700'),
  GB: withLateThursday('1100-1700', '0930-1900', '0930-2000'),
  FR: alike('', '1000-1930'),
  IT: alike('1030-1900', '0930-1930'),
  ES: alike('1200-2000', '1000-2130'),
};

const SALON = week('', '', '0900-1800', '0900-1800', '0900-2000', '0900-1900', '0830-1600');
const GROCER = alike('0800-2000', '0700-2200');

export const openPeriodsOf = ({ categories }: Store, countryCode: string) => {
  if (categories.includes('services')) return SALON;
  return categories.includes('food') ? GROCER : (HIGH_STREET[countryCode] ?? HIGH_STREET.US);
};

const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

export const isOpenNow = (periods: Period[], timeZone: string) => {
  const [weekday, hours, minutes] = new Date()
    .toLocaleString('en-US', {
      timeZone,
      weekday: 'short',
      hour: '2-digit',
      minute: '2-digit',
      hourCycle: 'h23',
    })
    .split(/\W+/);
  const now = hours + minutes;
  return periods.some(
    ({ open, close }) => WEEKDAYS[open.day] === weekday && open.time <= now && now < close.time,
  );
};
