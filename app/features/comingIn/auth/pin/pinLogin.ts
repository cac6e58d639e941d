import AsyncStorage from '@react-native-async-storage/async-storage';

import { amplitudeClient, analyticsTracker } from '#/core/analytics/facade';
import {
  Attributes,
  SessionNames,
  putTraceLoginAttribute,
  startTrace,
  type TraceHandle,
} from '#/core/analytics/tracing';
import { settings } from '#/core/config/settings';
import { HAS_BEEN_PROMPTED_FOR_PIN_CODE } from '#/core/constants/storageKeys';
import { asApiError } from '#/core/errors/asApiError';
import { reportError } from '#/core/errors/reportError';
import { t } from '#/core/i18n/I18n';
import {
  resetToAppLoad,
  resetToLaunch,
  resetToLaunchRoute,
  resetToPinLogin,
} from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { Action } from '#/core/state/actions';
import { call, delay, put, takeAnybodys } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { postAuthFlow } from '#/features/comingIn/launch/actions';
import { showAlert } from '#/platform/system/alert';
import {
  DEVICE_LOGIN_ERROR,
  DEVICE_LOGIN_SUCCESS,
  PIN_CODE_LOGIN,
  PIN_CODE_LOGIN_SUCCESS,
  PIN_CODE_SET,
  credentialReceived,
  pinCodeFailure,
  pinCodeHardFailure,
} from '../actions';
import {
  clearDeviceCredential,
  clearPinAttempts,
  countPinAttempt,
  getPinCode,
} from '../credentialStorage';
import { resumeAccount } from '../session/resumeAccount';
import { disablePin, getPinCreds, type PinCredentials } from './pinCodeStorage';

/** The last of them leaves only the password. */
const MOST_WRONG_PINS = 5;

/** The failure's name on the trace; the events' metric has it too. */
const trackFailure = (trace: TraceHandle, name: string) => {
  trace.incrementMetric(name, 1);
  analyticsTracker.fbTrackEvent('metric_device_login_request', { metric: `failure_${name}` });
};

const logFailure = (error: unknown) =>
  amplitudeClient.logEventWithProps('Pin code login - Login - Failed', { error });

const askAgain = () => {
  const heading = t('login.pinCodeLoginContainer.incorrectPin');
  NavigationService.dispatch(resetToPinLogin({ heading }));
};

const askForPassword = () => {
  NavigationService.dispatch(resetToLaunchRoute('login'));
  showAlert('', t('biometrics.errorMessages.login.tooManyAttempts'));
};

/** Leaves the password as the only way in. Whoever knows that is offered a new PIN. */
function* revokePin(): Saga {
  yield* call(disablePin);
  yield* call(clearDeviceCredential);
  yield* call(() => AsyncStorage.removeItem(HAS_BEEN_PROMPTED_FOR_PIN_CODE));
  yield* put({ type: PIN_CODE_SET, pinCodeEnabledFor: null });
}

/** Android may lose the key that the PIN was stored with. Asked anew, as a keychain may also fail for a moment. */
const isPinLost = () =>
  getPinCode().then(
    () => false,
    () => true,
  );

function* refusePin(trace: TraceHandle, isLast: boolean): Saga {
  trackFailure(trace, 'incorrect_pin');
  if (isLast) yield* call(revokePin);
  yield* delay(500);
  yield* put(pinCodeFailure());
  yield* call(isLast ? askForPassword : askAgain);
  logFailure('Incorrect PIN');
}

function* logIn({ refreshToken, region, countryCode }: PinCredentials, trace: TraceHandle): Saga {
  yield* resumeAccount(refreshToken, region ?? settings.defaultRegion, countryCode);
  yield* put(credentialReceived(refreshToken, undefined, 'pin_code'));
  const outcome = yield* takeAnybodys([DEVICE_LOGIN_SUCCESS, DEVICE_LOGIN_ERROR]);
  if (outcome.type === DEVICE_LOGIN_ERROR) {
    const { json, error: status } = asApiError(outcome.error);
    const code = json?.errorCode ?? status ?? 'unknown';
    trackFailure(trace, `device_login_error_${code}`);
    yield* put(pinCodeHardFailure());
    logFailure(code);
    return;
  }
  putTraceLoginAttribute(Attributes.loginTypes.pincode);
  yield* put(postAuthFlow());
  yield* put({ type: PIN_CODE_LOGIN_SUCCESS });
  analyticsTracker.fbTrackEvent('metric_device_login_request', { metric: 'success' });
  amplitudeClient.logEvent('Pin code login - Login - Success');
  analyticsTracker.trackEvent('login', { type: 'pin' });
}

export function* doPinCodeLogin({ pinCode }: Action<typeof PIN_CODE_LOGIN>): Saga {
  if (!pinCode) {
    // The steps after a PIN login failed. The sign-out that runs beside this chooses the screen.
    yield* put(pinCodeHardFailure());
    return;
  }
  const trace = startTrace({ name: SessionNames.login.pinCode });
  trace.putMetric('incorrect_pin', 0);
  try {
    amplitudeClient.logEvent('Pin code login - Login - Start');
    yield* call(NavigationService.dispatch, resetToAppLoad());
    // Before the PIN is looked at: who closes the app on a wrong one has tried all the same.
    const attempts = yield* call(countPinAttempt);
    const credentials = yield* call(getPinCreds);
    if (credentials.pinCode === pinCode && attempts <= MOST_WRONG_PINS) {
      yield* call(clearPinAttempts);
      yield* call(logIn, credentials as PinCredentials, trace);
    } else {
      yield* call(refusePin, trace, attempts >= MOST_WRONG_PINS);
    }
  } catch (error) {
    reportError(error, 'LOGIN PINCODE ERROR: ', PIN_CODE_LOGIN);
    trackFailure(trace, 'pin_exception');
    yield* put(pinCodeHardFailure());
    yield* call(NavigationService.dispatch, resetToLaunch());
    logFailure((error as Partial<Error>).message);
    if (yield* call(isPinLost)) yield* call(revokePin);
  } finally {
    trace.stop();
  }
}
