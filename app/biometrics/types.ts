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
}
