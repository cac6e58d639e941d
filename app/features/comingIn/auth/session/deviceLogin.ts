import { amplitudeClient, analyticsTracker } from '#/core/analytics/facade';
import { SessionNames, startTrace } from '#/core/analytics/tracing';
import { getErrorCode, reportError } from '#/core/errors/reportError';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { shieldHelper } from '#/core/requests/shieldHelper';
import type { Action } from '#/core/state/actions';
import { call, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getRegion } from '#/features/account/consumer/selectors';
import { getNotificationToken } from '#/features/service/device/getNotificationToken';
import {
  DEVICE_LOGIN_REQUEST,
  NOT_AUTHENTICATED,
  deviceLoginFailure,
  deviceLoginSuccess,
} from '../actions';
import { getDeviceCredential } from '../credentialStorage';
import { getAuthToken, getIsFetchingAuth } from '../selectors';
import type { AccessTokenBody, DeviceLoginContext } from '../types';

const INFO = 'Refresh token supplied';

/** Exchanges the device credential for an access token. */
function* authorize(
  credential: string | null,
  context: DeviceLoginContext,
): Saga<AccessTokenBody | null> {
  const trace = startTrace({ name: SessionNames.login.requestAccessToken });
  try {
    if (!credential) {
      analyticsTracker.fbTrackEvent('metric_credential', {
        metric: 'failure_credential_undefined',
      });
      throw Object.assign(new Error('Refresh token undefined'), {
        json: { errorCode: 'token_undefined' },
      });
    }
    const notificationToken = yield* call(getNotificationToken);
    const region = yield* select(getRegion);
    const headers = yield* call(shieldHelper.getHeaders);
    const token = yield* call(
      apiEndpoints.doDeviceLoginRequest,
      credential,
      notificationToken,
      headers,
      region,
    );
    if (!token?.accessToken) throw new Error('Access token not retrieved');

    yield* put(deviceLoginSuccess(token));
    analyticsTracker.fbTrackEvent('metric_device_login_request', { metric: 'success' });
    amplitudeClient.logEventWithProps('Auth - Access token request - Success', { info: INFO });
    return token;
  } catch (error) {
    reportError(error, 'AUTHORIZATION ERROR: ', DEVICE_LOGIN_REQUEST);
    const code = getErrorCode(error);
    trace.incrementMetric(code, 1);
    trace.incrementMetric(`${context}__${code}`, 1);
    analyticsTracker.fbTrackEvent('metric_device_login_request', {
      metric: `failure_${context}__${code}`,
    });
    yield* put(deviceLoginFailure(error));
    amplitudeClient.logEventWithProps('Auth - Access token request - Failed', {
      error: code,
      info: INFO,
    });
    return null;
  } finally {
    trace.stop();
  }
}

export function* doDeviceLogin({ context }: Action<typeof DEVICE_LOGIN_REQUEST>): Saga {
  // While there is a token, only a sign-out sets `isFetching`.
  const isSigningOut = yield* select(getIsFetchingAuth);
  const isSignedIn = (yield* select(getAuthToken)) && !isSigningOut;
  // Behind the PIN or the login screen, a request for data must not let the consumer in. Nor has a login failed:
  // a screen that a sign-out closes may ask for its data once more.
  if (!isSignedIn && context !== 'authorize_loop') {
    yield* put({ type: NOT_AUTHENTICATED });
    return;
  }
  const credential = yield* call(getDeviceCredential, true);
  yield* call(authorize, credential, context);
}
