import { NativeEventEmitter, NativeModules } from 'react-native';

import { nativeModule } from '../nativeModule';

interface NativeFingerprint {
  isHardwareDetected(): Promise<boolean>;
  hasPermission(): Promise<boolean>;
  hasEnrolledFingerprints(): Promise<boolean>;
  authenticate(): Promise<void>;
  cancelAuthentication(): void;
}

const MODULE = 'FingerprintHelper';
const native = () => nativeModule<NativeFingerprint>(MODULE);

/** A failed check carries one of these as its `code`. */
export const FINGERPRINT_ERROR_CODES = { cancelled: '5', tooManyAttempts: '7' } as const;

export const isHardwareDetected = async () => (await native()?.isHardwareDetected()) ?? false;

export const hasPermission = async () => (await native()?.hasPermission()) ?? false;

export const hasEnrolledFingerprints = async () =>
  (await native()?.hasEnrolledFingerprints()) ?? false;

/** Waits for a matching finger. One that doesn't match is a warning: the check goes on. */
export const authenticate = async (onWarning: () => void) => {
  const warnings = new NativeEventEmitter(NativeModules[MODULE]).addListener(
    'fingerprintWarning',
    onWarning,
  );
  try {
    await native()?.authenticate();
  } finally {
    warnings.remove();
  }
};

export const cancelAuthentication = () => native()?.cancelAuthentication();
