import { AppState } from 'react-native';
import { all, call, put, select, take, takeLatest } from 'redux-saga/effects';

import { analyticsTracker } from '../analytics/facade';
import { FETCH_CONSUMER_SUCCESS } from '../consumer/actions';
import { getEmail } from '../consumer/selectors';
import { deviceActions } from '../device/actions';
import { guard } from '../state/sagaHelpers';
import type { AnyAction, Saga } from '../state/types';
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
import type { BiometricsAPI } from './device/types';
import { doDisableBiometrics } from './disableSaga';
import { doEnableBiometrics } from './enableSaga';
import { doLoginWithBiometrics } from './loginSaga';
import { doMigrateToBiometricsV2 } from './migrateSaga';
import { reportBiometricsError } from './reports';
import type { BiometryType } from './types';
import { doUpdateBiometricsCredentials } from './updateSaga';

export function* doGetBiometricsStatus(): Saga {
  try {
    const api: BiometricsAPI = yield call(getBiometricsAPI);
    const email: string | null = yield select(getEmail);
    const isEnabled: boolean = yield call(api.isBiometricsEnabledForAccount, email);
    const supportedType: BiometryType = yield call(api.getSupportedBiometryType);
    const isLoginAvailable: boolean = yield call(api.isBiometricsLoginAvailable);
    yield put(getBiometricsStatus.succeeded(isEnabled, supportedType, isLoginAvailable));
    analyticsTracker.trackEvent('biometrics_status', {
      isEnabled,
      supportedType,
      isLoginAvailable,
    });
  } catch (error) {
    yield put(getBiometricsStatus.failed(error));
    reportBiometricsError(error);
  }
}

function* doCancelBiometricsLogin(): Saga {
  try {
    const api: BiometricsAPI = yield call(getBiometricsAPI);
    yield call(api.cancelBiometricsLogin);
    yield put(cancelBiometricsLogin.succeeded());
  } catch (error) {
    yield put(cancelBiometricsLogin.failed(error));
  }
}

/** The system refuses its biometric prompt to an app that nobody sees, so the worker waits until somebody does. */
const inForeground = <Action extends AnyAction>(worker: (action: Action) => Saga) =>
  function* doIfInForeground(action: Action): Saga {
    if (AppState.currentState === 'background') yield take(deviceActions.APP_DID_ENTER_FOREGROUND);
    yield call(worker, action);
  };

export function* biometricsSagas(): Saga {
  yield all([
    takeLatest(
      [GET_BIOMETRICS_STATUS.REQUEST, FETCH_CONSUMER_SUCCESS],
      guard(doGetBiometricsStatus),
    ),
    takeLatest(ENABLE_BIOMETRICS.REQUEST, guard(doEnableBiometrics)),
    takeLatest(DISABLE_BIOMETRICS.REQUEST, guard(doDisableBiometrics)),
    takeLatest(LOGIN_WITH_BIOMETRICS.REQUEST, guard(inForeground(doLoginWithBiometrics))),
    takeLatest(UPDATE_BIOMETRICS_CREDENTIALS.REQUEST, guard(doUpdateBiometricsCredentials)),
    takeLatest(MIGRATE_TO_BIOMETRICS_V2.REQUEST, guard(inForeground(doMigrateToBiometricsV2))),
    takeLatest(CANCEL_BIOMETRICS_LOGIN.REQUEST, guard(doCancelBiometricsLogin)),
  ]);
}
