import { analyticsTracker } from '#/core/analytics/facade';
import { isAndroid } from '#/core/helpers/platform';
import { compatAccess } from './compatAccess';
import { createStandardAccess } from './standardAccess';
import type { BiometricsAPI } from './types';

/** Chosen anew at each use: what the device offers may change while the app runs. */
export const getBiometricsAPI = async (): Promise<BiometricsAPI> => {
  const standard = createStandardAccess();
  const standardType = await standard.getSupportedBiometryType();
  const compatType = await compatAccess.getSupportedBiometryType();
  const isCompat = isAndroid && standardType === 'None' && compatType === 'Fingerprint';
  analyticsTracker.trackEvent('biometrics_api', { type: isCompat ? 'compat' : 'standard' });
  return isCompat ? createStandardAccess(compatAccess) : standard;
};
