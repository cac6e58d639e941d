import type { Town } from './towns';

/** The area code and the time zone. */
const LOCAL: Record<string, [string, string]> = {
  'San Francisco': ['415', 'America/Los_Angeles'],
  'San Diego': ['619', 'America/Los_Angeles'],
  'Los Angeles': ['213', 'America/Los_Angeles'],
  Portland: ['503', 'America/Los_Angeles'],
  Austin: ['512', 'America/Chicago'],
  Chicago: ['312', 'America/Chicago'],
  Québec: ['418', 'America/Toronto'],
  Toronto: ['416', 'America/Toronto'],
  Vancouver: ['604', 'America/Vancouver'],
  Melbourne: ['03', 'Australia/Melbourne'],
  Brisbane: ['07', 'Australia/Brisbane'],
  Perth: ['08', 'Australia/Perth'],
  // For every other town of a country
  US: ['212', 'America/New_York'],
  CA: ['514', 'America/Toronto'],
  AU: ['02', 'Australia/Sydney'],
  NZ: ['09', 'Pacific/Auckland'],
  GB: ['020', 'Europe/London'],
  FR: ['01', 'Europe/Paris'],
  IT: ['02', 'Europe/Rome'],
  ES: ['910', 'Europe/Madrid'],
};

/** From the ranges that are kept for fiction, where a country has one. */
const NUMBERS: Record<string, string> = {
  US: '(area) 555-01##',
  CA: '(area) 555-01##',
  AU: '(area) 5550 41##',
  NZ: 'area 555 01##',
  GB: 'area 7946 01##',
  FR: 'area 99 00 41 ##',
  IT: 'area 0000 41##',
  ES: 'area 00 00 ##',
};

const localOf = ({ name, countryCode }: Town) => LOCAL[name] ?? LOCAL[countryCode];

export const timeZoneOf = (town: Town) => localOf(town)[1];

export const phoneNumberOf = (town: Town, shopId: string) =>
  NUMBERS[town.countryCode]
    .replace('area', localOf(town)[0])
    .replace('##', String(Number(shopId) % 97).padStart(2, '0'));
