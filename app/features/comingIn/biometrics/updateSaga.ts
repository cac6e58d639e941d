import { analyticsTracker } from '#/core/analytics/facade';
import type { Action } from '#/core/state/actions';
import { call, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getCountryCode, getRegion } from '#/features/account/consumer/selectors';
import { logMessage, recordError } from '#/platform/measuring/crashLog';
import { UPDATE_BIOMETRICS_CREDENTIALS, updateBiometricsCredentials } from './actions';
import { getBiometricsAPI } from './device/getBiometricsAPI';
import { reportBiometricsError } from './reports';

/** Each log-in brings a new refresh token; the stored one may no longer work. */
export function* doUpdateBiometricsCredentials({
  payload: { email, refreshToken },
}: Action<typeof UPDATE_BIOMETRICS_CREDENTIALS.REQUEST>): Saga {
  const region = yield* select(getRegion);
  const countryCode = yield* select(getCountryCode);
  try {
    const api = yield* call(getBiometricsAPI);
    yield* call(api.updateBiometricCredentials, { email, refreshToken, region, countryCode });
    yield* put(updateBiometricsCredentials.succeeded());
    analyticsTracker.trackEvent('biometrics', { event: 'update' });
  } catch (error) {
    yield* put(updateBiometricsCredentials.failed(error));
    logMessage('Biometrics - Update Credentials - Failed');
    recordError(error);
    reportBiometricsError(error);
  }
}
