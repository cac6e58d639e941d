import { AppState } from 'react-native';

import { analyticsTracker } from '#/core/analytics/facade';
import { call, put, select, take, takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { FETCH_CONSUMER_SUCCESS } from '#/features/account/consumer/actions';
import { getEmail } from '#/features/account/consumer/selectors';
import { deviceActions } from '#/features/service/device/actions';
import {
  CANCEL_BIOMETRICS_LOGIN,
  cancelBiometricsLogin,
  DISABLE_BIOMETRICS,
  ENABLE_BIOMETRICS,
  GET_BIOMETRICS_STATUS,
  getBiometricsStatus,
  LOGIN_WITH_BIOMETRICS,
  MIGRATE_TO_BIOMETRICS_V2,
  UPDATE_BIOMETRICS_CREDENTIALS,
} from './actions';
import { getBiometricsAPI } from './device/getBiometricsAPI';
import { doDisableBiometrics } from './disableSaga';
import { doEnableBiometrics } from './enableSaga';
import { doLoginWithBiometrics } from './loginSaga';
import { doMigrateToBiometricsV2 } from './migrateSaga';
import { reportBiometricsError } from './reports';
import { doUpdateBiometricsCredentials } from './updateSaga';

export function* doGetBiometricsStatus(): Saga {
  try {
    const api = yield* call(getBiometricsAPI);
    const email = yield* select(getEmail);
    const isEnabled = yield* call(api.isBiometricsEnabledForAccount, email);
    const supportedType = yield* call(api.getSupportedBiometryType);
    const isLoginAvailable = yield* call(api.isBiometricsLoginAvailable);
    yield* put(getBiometricsStatus.succeeded(isEnabled, supportedType, isLoginAvailable));
    analyticsTracker.trackEvent('biometrics_status', {
      isEnabled,
      supportedType,
      isLoginAvailable,
    });
  } catch (error) {
    yield* put(getBiometricsStatus.failed(error));
    reportBiometricsError(error);
  }
}

function* doCancelBiometricsLogin(): Saga {
  try {
    const api = yield* call(getBiometricsAPI);
    yield* call(api.cancelBiometricsLogin);
    yield* put(cancelBiometricsLogin.succeeded());
  } catch (error) {
    yield* put(cancelBiometricsLogin.failed(error));
  }
}

/** The system refuses its biometric prompt to an app that nobody sees, so the worker waits until somebody does. */
const inForeground = <Request>(worker: (action: Request) => Saga) =>
  function* doIfInForeground(action: Request): Saga {
    if (AppState.currentState === 'background') yield* take(deviceActions.APP_DID_ENTER_FOREGROUND);
    yield* call(worker, action);
  };

export function* biometricsSagas(): Saga {
  yield* takeLatest([GET_BIOMETRICS_STATUS.REQUEST, FETCH_CONSUMER_SUCCESS], doGetBiometricsStatus);
  yield* takeLatest(ENABLE_BIOMETRICS.REQUEST, doEnableBiometrics);
  yield* takeLatest(DISABLE_BIOMETRICS.REQUEST, doDisableBiometrics);
  yield* takeLatest(LOGIN_WITH_BIOMETRICS.REQUEST, inForeground(doLoginWithBiometrics));
  yield* takeLatest(UPDATE_BIOMETRICS_CREDENTIALS.REQUEST, doUpdateBiometricsCredentials);
  yield* takeLatest(MIGRATE_TO_BIOMETRICS_V2.REQUEST, inForeground(doMigrateToBiometricsV2));
  yield* takeLatest(CANCEL_BIOMETRICS_LOGIN.REQUEST, doCancelBiometricsLogin);
}
