import type { Credentials } from './keychain.types';

/** A failed read carries one of these as its `code`. */
export const BIOMETRIC_ERROR_CODES = {
  cancelled: '-128',
  tooManyAttempts: '-25293',
  crypto: 'E_CRYPTO_FAILED',
} as const;

/** The words of the system's prompt. */
export interface PromptTexts {
  title: string;
  cancel: string;
}

/**
 * Keychain entries of this device alone. Each read takes a finger or face that was enrolled when the entry was
 * written; once the enrolled ones change, the entry counts as missing.
 */
export interface BiometricEntries {
  /** Asks for nothing. */
  write: (name: string, username: string, password: string) => Promise<void>;
  has: (name: string) => Promise<boolean>;
  /** Without texts there is no prompt: an older Android's sensor waits, while the app shows what to do. */
  read: (name: string, prompt?: PromptTexts) => Promise<Credentials | false>;
  remove: (name: string) => Promise<void>;
}

/** The sensor of an Android that has no prompt of its own. */
export interface FingerprintSensor {
  isHardwareDetected: () => Promise<boolean>;
  hasPermission: () => Promise<boolean>;
  hasEnrolledFingerprints: () => Promise<boolean>;
  /** Hears of each finger that doesn't match; the read goes on. Gives back how to stop listening. */
  onWarning: (listener: () => void) => () => void;
  cancelRead: () => void;
}
