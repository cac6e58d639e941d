import { logMessage, recordError } from '../../platform/crashLog';
import { analyticsTracker } from '../analytics/facade';
import type { Action } from '../state/actions';
import { call, put } from '../state/effects';
import type { Saga } from '../state/types';
import { UPDATE_BIOMETRICS_CREDENTIALS, updateBiometricsCredentials } from './actions';
import { getBiometricsAPI } from './device/getBiometricsAPI';
import { reportBiometricsError } from './reports';

/** Each log-in brings a new refresh token; the stored one would no longer work. */
export function* doUpdateBiometricsCredentials({
  payload: { email, refreshToken },
}: Action<typeof UPDATE_BIOMETRICS_CREDENTIALS.REQUEST>): Saga {
  try {
    const api = yield* call(getBiometricsAPI);
    yield* call(api.updateBiometricCredentials, { email, refreshToken });
    yield* put(updateBiometricsCredentials.succeeded());
    analyticsTracker.trackEvent('biometrics', { event: 'update' });
  } catch (error) {
    yield* put(updateBiometricsCredentials.failed(error));
    logMessage('Biometrics - Update Credentials - Failed');
    recordError(error);
    reportBiometricsError(error);
  }
}
