/*
 * Gives the account states and the supported countries as constants, with a status type derived
 * from the object, so that a state added there joins the type.
 */
import type { CountryCode } from '#/core/constants/regions';

export const AccountStatuses = {
  RegisteredAccountStatus: 'REGISTERED',
  HardshipAccountStatus: 'HARDSHIP',
  WrittenOffAccountStatus: 'WRITTEN_OFF',
  PaymentArrangementAccountStatus: 'PAYMENT_ARRANGEMENT',
  OnHoldAccountStatus: 'ON_HOLD',
} as const;

export type AccountStatus = (typeof AccountStatuses)[keyof typeof AccountStatuses];

export const LumoraCountryCodesList: readonly CountryCode[] = [
  'AU',
  'CA',
  'GB',
  'NZ',
  'US',
  'IT',
  'FR',
  'ES',
];
