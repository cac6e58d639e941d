import { environment } from '#/core/config/environment';
import { navigateToRouteRoutine } from '#/core/navigation/actions';
import { TOKEN_EXPIRY_THRESHOLD } from '#/core/requests/constants';
import { isAboutToExpire } from '#/core/requests/tokenExpiry';
import type { Action } from '#/core/state/actions';
import { call, delay, fork, put, race, select, take, takeAnybodys } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import type { Saga } from '#/core/state/types';
import { fetchConsumer } from '#/features/account/consumer/actions';
import { doGetBiometricsStatus } from '#/features/comingIn/biometrics/sagas';
import { REGISTER_SUCCESS } from '#/features/comingIn/register/actions';
import { deviceActions } from '#/features/service/device/actions';
import { marketing } from '#/platform/measuring/marketing';
import {
  CREDENTIAL_RECEIVED,
  DEVICE_LOGIN_ERROR,
  DEVICE_LOGIN_SUCCESS,
  NO_STORED_CREDENTIAL,
  RESET_AUTH_INACTIVE_TIMEOUT,
  SIGN_OUT_REQUEST,
  deviceLoginRequest,
  signOut,
} from '../actions';
import { getAuthToken } from '../selectors';
import type { AccessTokenBody } from '../types';
import { forgetActivity, getIdleTime, noteActivity } from './idleTime';
import { isEligibleForRollingSessionToken } from './rollingToken';
import { doSignOut } from './signOut';
import { INACTIVITY_LIMIT } from './timeLimits';

const getTickSeconds = () => (environment.isTest ? 3600 : 1);

/** At least one tick, so that a token without a lifetime isn't renewed without end. */
function* waitOut(seconds: number): Saga {
  const tick = getTickSeconds();
  let left = seconds;
  do {
    yield* delay(tick * 1000);
    left -= tick;
  } while (left > 0);
}

/** Keeps the access token fresh. */
function* authorizeLoopHandler({ token }: { token?: AccessTokenBody }): Saga {
  if (token) yield* waitOut(token.expiresInSeconds);
  while (true) {
    yield* put(deviceLoginRequest('authorize_loop'));
    const outcome = yield* takeAnybodys([DEVICE_LOGIN_SUCCESS, DEVICE_LOGIN_ERROR]);
    if (outcome.type === DEVICE_LOGIN_ERROR) return;
    yield* waitOut(outcome.token.expiresInSeconds);
  }
}

function* isRenewalDue(idle: number): Saga<boolean> {
  const token = yield* select(getAuthToken);
  const isLimitNear = INACTIVITY_LIMIT - idle < TOKEN_EXPIRY_THRESHOLD * 1000;
  return isLimitNear || !token || isAboutToExpire(token);
}

/** Ends the session after an hour without activity, or keeps it going where the rolling token allows it. */
function* timeoutLoopHandler(): Saga {
  noteActivity();
  while (true) {
    const event = yield* race({
      tick: delay(getTickSeconds() * 1000),
      activity: take([navigateToRouteRoutine.TRIGGER, RESET_AUTH_INACTIVE_TIMEOUT]),
      foreground: take(deviceActions.APP_DID_ENTER_FOREGROUND),
    });
    const idle = getIdleTime();
    // A sleeping phone has no ticks: after the hour, what wakes it ends the session in their place.
    if (!event.tick && idle < INACTIVITY_LIMIT) {
      if (event.activity) noteActivity();
      else marketing.setAutoDisplayPaused(false);
      continue;
    }

    // Unreadable storage must not keep an idle session open.
    const isEligible = yield* call(guard(isEligibleForRollingSessionToken));
    if (!isEligible) {
      if (idle < INACTIVITY_LIMIT) continue;
      yield* put(signOut(idle));
      return;
    }
    if (yield* isRenewalDue(idle)) {
      yield* put(deviceLoginRequest('authorize_loop'));
      const outcome = yield* takeAnybodys([DEVICE_LOGIN_SUCCESS, DEVICE_LOGIN_ERROR]);
      if (outcome.type === DEVICE_LOGIN_ERROR) {
        yield* put(signOut(idle));
        return;
      }
      noteActivity();
      yield* put(fetchConsumer());
    }
  }
}

function* runSession(credential: Action<typeof CREDENTIAL_RECEIVED>): Saga {
  const end = yield* race({
    requested: take(SIGN_OUT_REQUEST),
    failed: takeAnybodys(DEVICE_LOGIN_ERROR),
    over: takeAnybodys([NO_STORED_CREDENTIAL, REGISTER_SUCCESS]),
    authorize: call(authorizeLoopHandler, credential),
    timeout: call(timeoutLoopHandler),
  });
  if (end.requested) yield* call(doSignOut, end.requested.delta);
  else if (end.failed) yield* call(doSignOut, undefined, true);
  forgetActivity();
}

/** A login that got no credential has no session, and ends with its token. */
function* endWithToken(): Saga {
  const token = yield* select(getAuthToken);
  if (token && isAboutToExpire(token)) yield* call(doSignOut, undefined, true);
}

/** One session at a time: the next credential is taken when the sign-out of the last is done. */
export function* authentication(): Saga {
  // The launch may hand over its credential at any moment, so nothing is waited for before the loop listens.
  yield* fork(guard(doGetBiometricsStatus));
  while (true) {
    const action = yield* takeAnybodys([CREDENTIAL_RECEIVED, SIGN_OUT_REQUEST, DEVICE_LOGIN_ERROR]);
    if (action.type === CREDENTIAL_RECEIVED) yield* call(guard(runSession), action);
    else if (action.type === SIGN_OUT_REQUEST) yield* call(guard(doSignOut), action.delta);
    else yield* call(guard(endWithToken));
  }
}
