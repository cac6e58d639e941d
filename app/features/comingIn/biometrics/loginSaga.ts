import { amplitudeClient, analyticsTracker } from '#/core/analytics/facade';
import {
  Attributes,
  putTraceLoginAttribute,
  SessionNames,
  startTrace,
} from '#/core/analytics/tracing';
import { settings } from '#/core/config/settings';
import { t } from '#/core/i18n/I18n';
import { resetToAppLoad, resetToLaunch } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { Action } from '#/core/state/actions';
import { call, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getCountryCode, getRegion } from '#/features/account/consumer/selectors';
import { credentialReceived } from '#/features/comingIn/auth/actions';
import { resumeAccount } from '#/features/comingIn/auth/session/resumeAccount';
import { postAuthFlow } from '#/features/comingIn/launch/actions';
import { setSplashScreen } from '#/features/service/device/actions';
import { getNotificationToken } from '#/features/service/device/getNotificationToken';
import { errorText } from '#/platform/measuring/errorText';
import { showAlert } from '#/platform/system/alert';
import { LOGIN_WITH_BIOMETRICS, loginWithBiometrics } from './actions';
import { getBiometricsAPI } from './device/getBiometricsAPI';
import type { BiometricsAPI } from './device/types';
import {
  BiometricsCredentialsInvalid,
  BiometricsLoginBlocked,
  BiometricsLoginCancelled,
} from './errors';
import { reportBiometricsError, reportWithHistory } from './reports';
import { getSupportedBiometryType } from './selectors';

function* logIn(api: BiometricsAPI): Saga {
  const credentials = yield* call(api.loginWithBiometrics);
  const region = credentials.region ?? (yield* select(getRegion)) ?? settings.defaultRegion;
  const countryCode = credentials.countryCode ?? (yield* select(getCountryCode));
  const notificationToken = yield* call(getNotificationToken);
  yield* call(api.validateCredentials, credentials, region, notificationToken);
  yield* resumeAccount(credentials.refreshToken, region, countryCode);
  yield* put(credentialReceived(credentials.refreshToken, undefined, 'touch_id'));
}

/** Sends the consumer to the password, when that is the only way left. */
const sendToPasswordLogin = (error: unknown) => {
  const isBlocked = error instanceof BiometricsLoginBlocked;
  if (!isBlocked && !(error instanceof BiometricsCredentialsInvalid)) return false;
  const text = isBlocked ? 'setup.tooManyAttempts' : 'login.expiredToken';
  showAlert('', t(`biometrics.errorMessages.${text}`));
  NavigationService.navigate('launch', { screen: 'login' });
  return true;
};

const backToLaunch = () => NavigationService.dispatch(resetToLaunch());

function* routeCancelled(): Saga {
  try {
    const api = yield* call(getBiometricsAPI);
    const isStillAvailable = yield* call(api.isBiometricsLoginAvailable);
    if (!isStillAvailable) yield* call(api.loginWithBiometrics);
  } catch (error) {
    if (sendToPasswordLogin(error)) return;
  }
  backToLaunch();
}

export function* doLoginWithBiometrics({
  payload: { originScreen: location },
}: Action<typeof LOGIN_WITH_BIOMETRICS.REQUEST>): Saga {
  // The system's prompt makes the app inactive, which would show its privacy cover.
  yield* put(setSplashScreen(false));
  const trace = startTrace({ name: SessionNames.login.biometrics });
  const type = yield* select(getSupportedBiometryType);
  try {
    const api = yield* call(getBiometricsAPI);
    amplitudeClient.logEventWithProps('Biometrics - Login - Start', {
      location,
      type,
      success: true,
    });
    NavigationService.dispatch(resetToAppLoad());
    yield* call(logIn, api);
    yield* put(loginWithBiometrics.succeeded());
    putTraceLoginAttribute(Attributes.loginTypes.biometrics);
    yield* put(postAuthFlow());
    amplitudeClient.logEventWithProps('Biometrics - Login - Success', {
      location,
      type,
      success: true,
    });
    analyticsTracker.trackEvent('metric_device_login_request', { metric: 'success' });
    analyticsTracker.trackEvent('biometrics', { event: 'login' });
    analyticsTracker.trackEvent('login', { type: 'biometrics' });
  } catch (error) {
    const isCancelled = error instanceof BiometricsLoginCancelled;
    yield* put(loginWithBiometrics.failed(error));
    if (isCancelled) yield* call(routeCancelled);
    else if (!sendToPasswordLogin(error)) backToLaunch();

    trace.incrementMetric('hard_failure_exception', 1);
    const outcome = `Biometrics - Login - ${isCancelled ? 'Cancelled' : 'Failed'}`;
    const details = { location, type, success: false, error: errorText(error) };
    amplitudeClient.logEventWithProps(outcome, details);
    if (!isCancelled) reportWithHistory(error, outcome, { biometryType: type, location });
    analyticsTracker.trackEvent('metric_touch_id_login', {
      metric: 'failure_hard_failure_exception',
    });
    reportBiometricsError(error);
  } finally {
    trace.stop();
    yield* put(setSplashScreen(true));
  }
}
