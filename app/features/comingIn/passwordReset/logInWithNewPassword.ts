import { NavigationService } from '#/core/navigation/NavigationService';
import { all, put, takeAnybodys } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  CLEAR_AUTH_ERROR,
  LOGIN_ERROR,
  LOGIN_REQUEST,
  LOGIN_SUCCESS,
} from '#/features/comingIn/auth/actions';

/** The password is changed by now. A login that fails shows its message on its own form, where it can be tried again. */
export function* logInWithNewPassword(email: string, password: string): Saga {
  const [{ type }] = yield* all([
    // Where a code is asked for first, it is the consumer who then ends the log-in.
    takeAnybodys([LOGIN_ERROR, LOGIN_SUCCESS, CLEAR_AUTH_ERROR]),
    put({ type: LOGIN_REQUEST, email, password }),
  ]);
  if (type === LOGIN_ERROR) NavigationService.navigate('login');
}
