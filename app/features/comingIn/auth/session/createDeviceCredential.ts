import { amplitudeClient, analyticsTracker } from '#/core/analytics/facade';
import { getSentryError } from '#/core/errors/reportError';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import type { Action } from '#/core/state/actions';
import { call, cancelled, put, select, spawn, until } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getCountryCode, getEmail, getRegion } from '#/features/account/consumer/selectors';
import { updateBiometricsCredentials } from '#/features/comingIn/biometrics/actions';
import { recordError } from '#/platform/measuring/crashLog';
import {
  NEW_ACCESS_TOKEN_RECEIVED,
  CREATE_DEVICE_CREDENTIAL_FAILURE,
  CREATE_DEVICE_CREDENTIAL_SUCCESS,
  credentialReceived,
} from '../actions';
import {
  clearDeviceCredential,
  clearRegistrationId,
  renewPinCredential,
  saveLoginCreds,
} from '../credentialStorage';
import { untilSignOut } from '../untilSignOut';

const INFO = 'Access token supplied';

/** Both go by the e-mail, which a login by phone number learns only with the consumer's record. */
function* renewQuickLogins(credential: string, typedEmail?: string): Saga {
  let email = typedEmail;
  if (!email) {
    yield* until(state => Boolean(getEmail(state)));
    email = (yield* select(getEmail)) ?? '';
    yield* call(renewPinCredential, credential, email);
  }
  yield* put(updateBiometricsCredentials.request(email, credential));
}

/** Gets the credential that lets this device log in later, and starts the session with it. */
export function* createDeviceCredentialHandler({
  token,
  email,
}: Action<typeof NEW_ACCESS_TOKEN_RECEIVED>): Saga {
  let saving: Promise<void> | undefined;
  try {
    // One that is still here may be another consumer's: a device login must not use it any more.
    yield* call(clearDeviceCredential);
    const region = yield* select(getRegion);
    const countryCode = yield* select(getCountryCode);
    const data = yield* call(
      apiEndpoints.doCreateDeviceCredentialRequest,
      token.accessToken,
      region,
    );
    if (!data?.deviceCredential) {
      analyticsTracker.fbTrackEvent('metric_credential', {
        metric: 'failure_credential_not_retrieved',
      });
      throw new Error('Refresh token not retrieved');
    }
    const credential = data.deviceCredential;
    yield* call(() => (saving = saveLoginCreds(credential, email, region, countryCode)));
    yield* put({ type: CREATE_DEVICE_CREDENTIAL_SUCCESS, data });
    yield* put(credentialReceived(credential, token, 'create_device_credential'));
    amplitudeClient.logEventWithProps('Auth - Refresh token request - Success', {
      email,
      region,
      info: INFO,
    });
    yield* spawn(untilSignOut(renewQuickLogins), credential, email);
  } catch (error) {
    // Somebody is logged in all the same: a sign-up that was given up must not come back.
    clearRegistrationId().catch(recordError);
    yield* put({ type: CREATE_DEVICE_CREDENTIAL_FAILURE, error });
    recordError(getSentryError(error, 'STORE CREDENTIAL ERROR: '));
    amplitudeClient.logEventWithProps('Auth - Refresh token request - Failed', {
      error,
      info: INFO,
    });
  } finally {
    // The session was over before the credential was stored, and storing can't be stopped half-way.
    if (saving && (yield* cancelled())) {
      yield* call(() => saving?.catch(() => {}));
      yield* call(clearDeviceCredential);
    }
  }
}
