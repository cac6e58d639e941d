import type { CountryCode, Region } from '#/core/constants/regions';

export type BiometryType = 'None' | 'TouchID' | 'FaceID' | 'Fingerprint' | 'Face' | 'Iris';

export interface BiometricsStatus {
  /** The stored credential belongs to the consumer who is signed in. */
  isBiometricsEnabledForAccount: boolean;
  supportedBiometryType: BiometryType;
  /** Some account's credential is stored. */
  isBiometricsLoginAvailable: boolean;
}

export interface BiometricCredentials {
  email: string;
  refreshToken: string;
  /** Where the account lives. Items of older versions of the app don't say. */
  region?: Region | null;
  countryCode?: CountryCode | null;
}
