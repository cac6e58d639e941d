import { getDeviceCredential } from '../auth/credentialStorage';
import { getCountryCode, getRegion } from '../consumer/selectors';
import { call, put, select } from '../state/effects';
import type { Saga } from '../state/types';
import { getBiometricsStatus } from './actions';
import { getBiometricsAPI } from './device/getBiometricsAPI';
import { reportBiometricsError } from './reports';

/** Left with the old e-mail, the item would be offered at every start and refused every time. */
export function* moveBiometricsToEmail(oldEmail: string, email: string): Saga {
  const region = yield* select(getRegion);
  const countryCode = yield* select(getCountryCode);
  try {
    const api = yield* call(getBiometricsAPI);
    if (!(yield* call(api.isBiometricsEnabledForAccount, oldEmail))) return;
    const refreshToken = yield* call(getDeviceCredential, true);
    // First, so that a write that fails leaves biometric login off rather than broken.
    yield* call(api.disableBiometrics);
    if (refreshToken) {
      yield* call(api.enableBiometrics, { email, refreshToken, region, countryCode });
    }
  } catch (error) {
    reportBiometricsError(error);
  }
  yield* put(getBiometricsStatus.request());
}
