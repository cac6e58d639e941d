import { call, put } from 'redux-saga/effects';

import { logMessage, recordError } from '../../platform/crashLog';
import { analyticsTracker } from '../analytics/facade';
import type { AnyAction, Saga } from '../state/types';
import { updateBiometricsCredentials } from './actions';
import { getBiometricsAPI } from './device/getBiometricsAPI';
import type { BiometricsAPI } from './device/types';
import { reportBiometricsError } from './reports';
import type { BiometricCredentials } from './types';

/** Each log-in brings a new refresh token; the stored one would no longer work. */
export function* doUpdateBiometricsCredentials({
  payload: { email, refreshToken },
}: AnyAction & { payload: BiometricCredentials }): Saga {
  try {
    const api: BiometricsAPI = yield call(getBiometricsAPI);
    yield call(api.updateBiometricCredentials, { email, refreshToken });
    yield put(updateBiometricsCredentials.succeeded());
    analyticsTracker.trackEvent('biometrics', { event: 'update' });
  } catch (error) {
    yield put(updateBiometricsCredentials.failed(error));
    logMessage('Biometrics - Update Credentials - Failed');
    recordError(error);
    reportBiometricsError(error);
  }
}
