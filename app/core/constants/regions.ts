export const LUMORA_REGIONS = {
  NORTH_AMERICA: 'NORTH_AMERICA',
  OCEANIA: 'OCEANIA',
  EUROPE: 'EUROPE',
} as const;

export type Region = keyof typeof LUMORA_REGIONS;

/** For code that knows a country only as a text: where it is typed, `CountryCode` refuses a wrong one. */
export const AU_COUNTRY_CODE = 'AU';
export const NZ_COUNTRY_CODE = 'NZ';
export const US_COUNTRY_CODE = 'US';
export const GB_COUNTRY_CODE = 'GB';
export const IT_COUNTRY_CODE = 'IT';
export const FR_COUNTRY_CODE = 'FR';
export const ES_COUNTRY_CODE = 'ES';

export type CountryCode = 'AU' | 'NZ' | 'US' | 'CA' | 'GB' | 'IT' | 'FR' | 'ES';

export const COUNTRY_CODES_BY_REGION: Record<Region, CountryCode[]> = {
  OCEANIA: ['AU', 'NZ'],
  NORTH_AMERICA: ['CA', 'US'],
  EUROPE: ['GB', 'IT', 'FR', 'ES'],
};

export const DEFAULT_COUNTRY_CODES_BY_REGION: Record<Region, CountryCode> = {
  OCEANIA: 'AU',
  NORTH_AMERICA: 'US',
  EUROPE: 'GB',
};

/** Countries whose sign-up form asks for a national identity number. */
export const NATIONAL_ID_COUNTRY_CODES: CountryCode[] = ['IT', 'ES'];
