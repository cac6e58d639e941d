import type { CountryCode } from '#/core/constants/regions';
import { addressFormat } from './addressText';

interface AddressConfig {
  showAddressLine2: boolean;
  minPostCodeLength: number;
  maxPostCodeLength: number;
  /** Of the postcode. */
  keyboardType: 'numeric' | 'default';
  addressFormat: typeof addressFormat;
}

const AUSTRALIA: AddressConfig = {
  showAddressLine2: true,
  minPostCodeLength: 4,
  maxPostCodeLength: 4,
  keyboardType: 'numeric',
  addressFormat,
};

const CONTINENT = { minPostCodeLength: 5, maxPostCodeLength: 5, keyboardType: 'default' } as const;

const DIFFERENCES: Partial<Record<CountryCode, Partial<AddressConfig>>> = {
  NZ: { showAddressLine2: false },
  CA: { minPostCodeLength: 3, maxPostCodeLength: 7, keyboardType: 'default' },
  US: { minPostCodeLength: 3, maxPostCodeLength: 5 },
  GB: { minPostCodeLength: 2, maxPostCodeLength: 8, keyboardType: 'default' },
  FR: CONTINENT,
  IT: CONTINENT,
  ES: CONTINENT,
};

export const getAddressConfig = (countryCode?: string | null): AddressConfig => ({
  ...AUSTRALIA,
  ...DIFFERENCES[countryCode as CountryCode],
});

/** Whether a new card needs a billing address. */
export const showBillingAddress = (countryCode?: string | null) =>
  countryCode !== 'AU' && countryCode !== 'NZ';
