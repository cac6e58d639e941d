import { dayjs } from '#/core/i18n/dayjs';
import { t } from '#/core/i18n/I18n';

interface Zone {
  name: string;
  /** From UTC in minutes, outside of summer time. */
  offset: number;
  abbreviations: [standard: string, summer?: string];
}

const CENTRAL_EUROPE = { offset: 60, abbreviations: ['CET', 'CEST'] } satisfies Partial<Zone>;

const PACIFIC: Zone = {
  name: 'America/Los_Angeles',
  offset: -480,
  abbreviations: ['PST', 'PDT'],
};

/** The date library takes the abbreviations from the phone, which knows only those of its own country. */
const ZONES: Partial<Record<string, Zone>> = {
  AU: { name: 'Australia/Melbourne', offset: 600, abbreviations: ['AEST', 'AEDT'] },
  NZ: { name: 'Pacific/Auckland', offset: 720, abbreviations: ['NZST', 'NZDT'] },
  GB: { name: 'Europe/London', offset: 0, abbreviations: ['GMT', 'BST'] },
  CA: { name: 'America/Toronto', offset: -300, abbreviations: ['EST', 'EDT'] },
  HK: { name: 'Asia/Hong_Kong', offset: 480, abbreviations: ['HKT'] },
  FR: { name: 'Europe/Paris', ...CENTRAL_EUROPE },
  ES: { name: 'Europe/Madrid', ...CENTRAL_EUROPE },
  IT: { name: 'Europe/Rome', ...CENTRAL_EUROPE },
  DE: { name: 'Europe/Berlin', ...CENTRAL_EUROPE },
};

const zoneOf = (country: string) => ZONES[country] ?? PACIFIC;

const couponCountryMapping = (country: string) => zoneOf(country).name;

const getDateParts = (seconds: number, country: string) => {
  const { offset, abbreviations } = zoneOf(country);
  const time = dayjs.unix(seconds).tz(couponCountryMapping(country)).locale(dayjs.locale());
  const [standard, summer = standard] = abbreviations;
  return {
    date: time.format('D'),
    month: time.format('MMMM'),
    year: time.format('YYYY'),
    time: time.format(t('dateFormat.time')),
    timezone: time.utcOffset() > offset ? summer : standard,
  };
};

/** The text with the time as the clocks of the coupon's country show it. */
export const formatCouponTime = (textId: string, country: string, seconds?: number) =>
  seconds === undefined ? '' : t(textId, getDateParts(seconds, country));
