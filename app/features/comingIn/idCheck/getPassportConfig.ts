import { ownEntry } from '#/core/helpers/ownEntry';

export interface PassportConfig {
  maxLength: { givenNames: number; surname: number; passportNumber: number };
  showExpiryDate: boolean;
  hasMultipleGivenNames: boolean;
  isVerificationEnabled: boolean;
}

const OTHER: PassportConfig = {
  maxLength: { givenNames: 49, surname: 49, passportNumber: 14 },
  showExpiryDate: true,
  hasMultipleGivenNames: true,
  isVerificationEnabled: true,
};

const BY_COUNTRY: Record<string, PassportConfig> = {
  AU: {
    ...OTHER,
    maxLength: { givenNames: 31, surname: 31, passportNumber: 9 },
    showExpiryDate: false,
  },
  NZ: { ...OTHER, maxLength: { givenNames: 60, surname: 60, passportNumber: 8 } },
};

/** `country` is the one that issued the passport. */
export const getPassportConfig = (country?: string | null) =>
  ownEntry(BY_COUNTRY, country ?? '') ?? OTHER;
