import type { CountryCode } from './regions';

export const DIALLING_CODES: Record<CountryCode, string> = {
  AU: '+61',
  CA: '+1',
  NZ: '+64',
  US: '+1',
  GB: '+44',
  FR: '+33',
  IT: '+39',
  ES: '+34',
};
