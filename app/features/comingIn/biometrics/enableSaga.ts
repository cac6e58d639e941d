import { amplitudeClient, analyticsTracker } from '#/core/analytics/facade';
import { settings } from '#/core/config/settings';
import { t } from '#/core/i18n/I18n';
import { call, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getCountryCode, getEmail, getRegion } from '#/features/account/consumer/selectors';
import { getDeviceCredential } from '#/features/comingIn/auth/credentialStorage';
import { setSplashScreen } from '#/features/service/device/actions';
import { getNotificationToken } from '#/features/service/device/getNotificationToken';
import { errorText } from '#/platform/measuring/errorText';
import { showAlert } from '#/platform/system/alert';
import { enableBiometrics, getBiometricsStatus } from './actions';
import { getBiometricsAPI } from './device/getBiometricsAPI';
import type { BiometricsAPI } from './device/types';
import {
  BiometricsCredentialsInvalid,
  BiometricsLoginBlocked,
  BiometricsLoginCancelled,
  BiometricsLoginError,
  BiometricsSetupError,
  createBiometricsError,
} from './errors';
import { reportBiometricsError, reportWithHistory } from './reports';
import { getBiometricInputType, getBiometricTypeBlurb } from './texts';
import type { BiometricCredentials, BiometryType } from './types';

const EVENT = 'Biometrics - Toggle - Enable Biometrics';

/**
 * An iPhone tells a refused permission as failed attempts, and has no Face ID for the app from then on. It can't be told
 * from a Face ID that is locked for a while, which is rarer.
 */
const isPermissionRefused = async (error: unknown, type: BiometryType, api?: BiometricsAPI) =>
  type === 'FaceID' &&
  error instanceof BiometricsLoginBlocked &&
  (await api?.getSupportedBiometryType()) === 'None';

const explain = (error: unknown, type: BiometryType, isRefused: boolean) => {
  const text = (name: string, values?: Record<string, string>) =>
    t(`biometrics.errorMessages.setup.${name}`, values);
  if (isRefused || error instanceof BiometricsSetupError) {
    return type === 'None'
      ? text('notEnrolled')
      : text('default', {
          biometricType: getBiometricTypeBlurb(type),
          inputType: getBiometricInputType(type).toLowerCase(),
        });
  }
  if (error instanceof BiometricsLoginBlocked) return text('tooManyAttempts');
  if (error instanceof BiometricsCredentialsInvalid) return text('noToken');
  return text(error instanceof BiometricsLoginError ? 'couldNotAuth' : 'generic');
};

function* storeCredentials(api: BiometricsAPI): Saga {
  const email = yield* select(getEmail);
  const region = yield* select(getRegion);
  const countryCode = yield* select(getCountryCode);
  const notificationToken = yield* call(getNotificationToken);
  const refreshToken = yield* call(getDeviceCredential, true);
  if (!email || !refreshToken) throw createBiometricsError('BIOMETRICS_12');
  const credentials: BiometricCredentials = { email, refreshToken, region, countryCode };
  yield* call(
    api.validateCredentials,
    credentials,
    region ?? settings.defaultRegion,
    notificationToken,
  );
  yield* call(api.enableBiometrics, credentials);
  // Has the consumer pass the check once, which also shows that the item can be read back.
  yield* call(api.loginWithBiometrics);
}

function* handleFailure(error: unknown, type: BiometryType, api?: BiometricsAPI): Saga {
  const isCancelled = error instanceof BiometricsLoginCancelled;
  const isRefused = yield* call(isPermissionRefused, error, type, api);
  if (!isCancelled) showAlert('', explain(error, type, isRefused));
  try {
    if (api) yield* call(api.disableBiometrics);
  } catch (removalError) {
    reportBiometricsError(removalError);
  }
  yield* put(enableBiometrics.failed(error));
  const outcome = `${EVENT} - ${isCancelled ? 'Cancelled' : 'Failed'}`;
  amplitudeClient.logEventWithProps(outcome, { error: errorText(error), type });
  if (!isCancelled) reportWithHistory(error, outcome, { biometryType: type });
  reportBiometricsError(error);
}

export function* doEnableBiometrics(): Saga {
  let api: BiometricsAPI | undefined;
  let type: BiometryType = 'None';
  // The system's prompt makes the app inactive, which would show its privacy cover.
  yield* put(setSplashScreen(false));
  try {
    api = yield* call(getBiometricsAPI);
    type = yield* call(api.getSupportedBiometryType);
    amplitudeClient.logEventWithProps(`${EVENT} - Start`, { type });
    yield* call(storeCredentials, api);
    yield* put(enableBiometrics.succeeded());
    amplitudeClient.logEventWithProps(`${EVENT} - Success`, { type });
    analyticsTracker.trackEvent('biometrics', { event: 'enable' });
  } catch (error) {
    yield* call(handleFailure, error, type, api);
  } finally {
    yield* put(setSplashScreen(true));
    yield* put(getBiometricsStatus.request());
  }
}
