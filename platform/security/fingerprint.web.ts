import { askForFingerprint } from './fingerprintDialog.web';

export const FINGERPRINT_ERROR_CODES = { cancelled: '5', tooManyAttempts: '7' } as const;

export const isHardwareDetected = async () => true;

export const hasPermission = async () => true;

export const hasEnrolledFingerprints = async () => true;

export const authenticate = async (_onWarning: () => void) => {
  if (await askForFingerprint('Touch the fingerprint sensor')) return;
  throw Object.assign(new Error('Fingerprint operation cancelled.'), {
    code: FINGERPRINT_ERROR_CODES.cancelled,
  });
};

/** The dialog covers everything else and has a way out of its own. */
export const cancelAuthentication = () => {};
