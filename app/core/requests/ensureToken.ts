import { put, select, takeAnybodys } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  DEVICE_LOGIN_ERROR,
  DEVICE_LOGIN_SUCCESS,
  NOT_AUTHENTICATED,
  SESSION_ENDS,
  deviceLoginRequest,
} from '#/features/comingIn/auth/actions';
import { getAuthToken } from '#/features/comingIn/auth/selectors';
import { setAuthToken } from './context';
import { isAboutToExpire } from './tokenExpiry';

/**
 * Gives an access token that is still good for a request, and throws when none can be had.
 * A flow that calls an endpoint directly asks here before each call.
 */
export function* ensureToken(): Saga<string> {
  let token = yield* select(getAuthToken);
  if (!token || isAboutToExpire(token)) {
    yield* put(deviceLoginRequest('refresh_access_token'));
    // After a sign-out the request must not go on with the next consumer's token.
    const outcome = yield* takeAnybodys([
      DEVICE_LOGIN_SUCCESS,
      DEVICE_LOGIN_ERROR,
      NOT_AUTHENTICATED,
      ...SESSION_ENDS,
    ]);
    if (outcome.type !== DEVICE_LOGIN_SUCCESS) throw new Error('The access token was not renewed');
    token = yield* select(getAuthToken);
  }
  setAuthToken(token);
  if (!token) throw new Error('There is no access token');
  return token.accessToken;
}
