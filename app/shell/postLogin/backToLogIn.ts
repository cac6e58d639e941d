import { LOGIN_METHODS } from '#/core/constants/login';
import { resetToLaunchRoute } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { isOnShow } from '#/core/navigation/presence';
import { call, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  NO_STORED_CREDENTIAL,
  PIN_CODE_LOGIN,
  deviceLoginFailure,
} from '#/features/comingIn/auth/actions';
import { clearDeviceCredential } from '#/features/comingIn/auth/credentialStorage';
import { getLoginMethod } from '#/features/comingIn/launch/selectors';
import { zendeskClient } from '#/features/service/helpCentre/zendeskClient';

const emailLoginFailure = () => {
  if (isOnShow('login')) return;
  // Going back from there leads to the launch screen, and not to the loader of the log-in that failed.
  NavigationService.dispatch(resetToLaunchRoute('login'));
};

/** Ends the session, which chooses the screen, and tells why. */
function* pinCodeLoginFailure(): Saga {
  yield* put(deviceLoginFailure());
  yield* put({ type: PIN_CODE_LOGIN });
}

export function* loginFailureRoutingHandler(): Saga {
  const method = yield* select(getLoginMethod);
  if (method === LOGIN_METHODS.pin) {
    yield* call(pinCodeLoginFailure);
    return;
  }
  // Who sees the login screen takes nobody to be logged in, and the next to log in may be somebody else.
  if (method === LOGIN_METHODS.email) yield* call(clearDeviceCredential);
  yield* call(emailLoginFailure);
  // Where the app logged in by itself, the help desk hasn't been told anything yet.
  yield* call(zendeskClient.init);
  yield* put({ type: NO_STORED_CREDENTIAL });
}
