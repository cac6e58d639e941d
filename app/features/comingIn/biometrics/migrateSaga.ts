import AsyncStorage from '@react-native-async-storage/async-storage';

import { amplitudeClient, analyticsTracker } from '#/core/analytics/facade';
import { getBundlePrefixForKeychain } from '#/core/config/deviceFacts';
import { call, put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { errorText } from '#/platform/measuring/errorText';
import { getInternetCredentials, resetInternetCredentials } from '#/platform/security/keychain';
import { migrateToBiometricsV2 } from './actions';
import { getBiometricsAPI } from './device/getBiometricsAPI';
import { reportBiometricsError, reportWithHistory } from './reports';
import type { BiometryType } from './types';

const EVENT = 'Biometrics - Migration to v2';
const OLDER_EMAIL_KEY = '@Lumora:touchIDEnabledFor';
const getOlderEntryName = () => `${getBundlePrefixForKeychain()}touchid-credential-token`;

/** Moves the credential of older versions of the app under the biometric check. */
export function* doMigrateToBiometricsV2(): Saga {
  let biometryType: BiometryType = 'None';
  let email: string | null = null;
  try {
    const api = yield* call(getBiometricsAPI);
    biometryType = yield* call(api.getSupportedBiometryType);
    if (biometryType === 'None') return;

    email = yield* call(() => AsyncStorage.getItem(OLDER_EMAIL_KEY));
    const entry = yield* call(getInternetCredentials, getOlderEntryName());
    if (!email || !entry || !entry.password) return;
    const isMoved = yield* call(api.isBiometricsEnabledForAccount, email);
    if (isMoved) return;

    amplitudeClient.logEvent(`${EVENT} - Start`);
    yield* call(api.enableBiometrics, { email, refreshToken: entry.password });
    yield* call(resetInternetCredentials, getOlderEntryName());
    yield* call(() => AsyncStorage.removeItem(OLDER_EMAIL_KEY));
    yield* put(migrateToBiometricsV2.succeeded());
    amplitudeClient.logEvent(`${EVENT} - Success`);
    analyticsTracker.trackEvent('biometrics', { event: 'migration' });
  } catch (error) {
    amplitudeClient.logEventWithProps(`${EVENT} - Failed`, { error: errorText(error) });
    yield* put(migrateToBiometricsV2.failed(error));
    reportWithHistory(error, `${EVENT} - Failed`, { biometryType, email });
    reportBiometricsError(error);
  }
}
