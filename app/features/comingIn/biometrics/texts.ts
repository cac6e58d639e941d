import { t } from '#/core/i18n/I18n';
import type { BiometryType } from './types';

const BIOMETRIC_INPUT_TYPE_MAP: Partial<Record<BiometryType, 'face' | 'iris' | 'fingerprint'>> = {
  FaceID: 'face',
  Face: 'face',
  Iris: 'iris',
  TouchID: 'fingerprint',
  Fingerprint: 'fingerprint',
};

/** "Face ID" */
export const getBiometricTypeBlurb = (type: BiometryType) => t(`biometrics.biometricType.${type}`);

/** "your fingerprint" */
export const getBiometricInputBlurb = (type: BiometryType) =>
  t(`biometrics.inputTypeBlurb.${type}`);

/** What the device has enrolled: "fingerprint" */
export const getBiometricInputType = (type: BiometryType) =>
  t(`biometrics.inputType.${BIOMETRIC_INPUT_TYPE_MAP[type] ?? 'generic'}`);
