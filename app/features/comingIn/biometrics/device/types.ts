import type { Region } from '#/core/constants/regions';
import type { BiometricCredentials, BiometryType } from '../types';

/** Everything that biometric login asks of the device. */
export interface BiometricsAPI {
  getSupportedBiometryType: () => Promise<BiometryType>;
  isBiometricsLoginAvailable: () => Promise<boolean>;
  isBiometricsEnabledForAccount: (email: string | null) => Promise<boolean>;
  enableBiometrics: (credentials: BiometricCredentials) => Promise<void>;
  /** Does nothing for another account than the stored one. */
  updateBiometricCredentials: (credentials: BiometricCredentials) => Promise<void>;
  disableBiometrics: () => Promise<void>;
  /** Has the consumer pass the biometric check. */
  loginWithBiometrics: () => Promise<BiometricCredentials>;
  /** Fails unless the back-end still accepts the credentials. */
  validateCredentials: (
    credentials: BiometricCredentials | undefined,
    region: Region,
    notificationToken: string | null,
  ) => Promise<void>;
  cancelBiometricsLogin: () => Promise<void>;
}
