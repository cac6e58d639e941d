/*
 * Decides what follows a failed automatic login, by the method that was used. A failed PIN login
 * ends in two actions, while the other methods, and no method at all, lead to the login screen.
 */
import { call, put, select } from 'redux-saga/effects';

import { LOGIN_METHODS, type LoginMethod } from '../../constants/login';
import { getLoginMethod } from '../../launch/selectors';
import { NavigationService } from '../../navigation/NavigationService';
import { getCurrentRouteName } from '../../navigation/routeState';
import type { Saga } from '../../shell/types';
import { PIN_CODE_LOGIN, deviceLoginFailure } from '../actions';

export function* emailLoginFailure(): Saga {
  // Already there, so the screen is left as it is.
  if (getCurrentRouteName(NavigationService.state()) === 'login') return;
  yield call(NavigationService.navigate, 'launch', { screen: 'login' });
}

/** Ends the session, which chooses the screen, and tells why. */
export function* pinCodeLoginFailure(): Saga {
  yield put(deviceLoginFailure());
  yield put({ type: PIN_CODE_LOGIN });
}

export function* loginFailureRoutingHandler(): Saga {
  const method: LoginMethod | null = yield select(getLoginMethod);
  // A null method is not the PIN, so it takes the e-mail branch.
  yield call(method === LOGIN_METHODS.pin ? pinCodeLoginFailure : emailLoginFailure);
}
