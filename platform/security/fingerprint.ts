import { nativeModule, onNativeEvent } from '../nativeModule';

interface NativeFingerprint {
  isHardwareDetected(): Promise<boolean>;
  hasPermission(): Promise<boolean>;
  hasEnrolledFingerprints(): Promise<boolean>;
  authenticate(): Promise<void>;
  cancelAuthentication(): void;
}

const native = () => nativeModule<NativeFingerprint>('FingerprintHelper');

/** A failed check carries one of these as its `code`. */
export const FINGERPRINT_ERROR_CODES = { cancelled: '5', tooManyAttempts: '7' } as const;

export const isHardwareDetected = async () => (await native()?.isHardwareDetected()) ?? false;

export const hasPermission = async () => (await native()?.hasPermission()) ?? false;

export const hasEnrolledFingerprints = async () =>
  (await native()?.hasEnrolledFingerprints()) ?? false;

/** Waits for a matching finger. One that doesn't match is a warning: the check goes on. */
export const authenticate = async (onWarning: () => void) => {
  const stopWarnings = onNativeEvent('FingerprintHelper', 'fingerprintWarning', onWarning);
  try {
    await native()?.authenticate();
  } finally {
    stopWarnings();
  }
};

export const cancelAuthentication = () => native()?.cancelAuthentication();
