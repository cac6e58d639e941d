import { call, delay, put, race, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { recordError } from '#/platform/measuring/crashLog';
import { getPushToken } from '#/platform/services/pushMessaging';
import { deviceActions } from './actions';
import { getCurrentFirebaseToken } from './selectors';

/** Milliseconds that a login waits for the push service. */
const TOKEN_TIMEOUT = 10_000;

const fetchToken = () => getPushToken().catch(() => null);

/** The push token of this installation: empty after a time-out, null after a failure. */
export function* getNotificationToken(): Saga<string | null> {
  try {
    const held = yield* select(getCurrentFirebaseToken);
    if (held) return held;
    const { token = '' }: { token?: string | null } = yield* race({
      token: call(fetchToken),
      timeout: delay(TOKEN_TIMEOUT),
    });
    yield* put({ type: deviceActions.FIREBASE_NOTIFICATION_TOKEN_RETRIEVED, token });
    return token;
  } catch {
    recordError(new Error('Error getting notification token.'));
    return null;
  }
}
