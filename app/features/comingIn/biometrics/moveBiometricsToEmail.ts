import { call, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getCountryCode, getRegion } from '#/features/account/consumer/selectors';
import { getDeviceCredential } from '#/features/comingIn/auth/credentialStorage';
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
