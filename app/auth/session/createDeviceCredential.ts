/*
 * Exchanges a fresh access token for a device credential. The old credential is cleared first,
 * then the new one is requested, stored, announced to the session and handed to the biometrics.
 * Failures end in an action and a null result instead of an exception, and a cancelled run removes
 * what it was storing.
 */
import { call, cancelled, put, select } from 'redux-saga/effects';

import { recordError } from '../../../platform/crashLog';
import { amplitudeClient, analyticsTracker } from '../../analytics/facade';
import { updateBiometricsCredentials } from '../../biometrics/actions';
import type { CountryCode, Region } from '../../constants/regions';
import { getCountryCode, getRegion } from '../../consumer/selectors';
import { getSentryError } from '../../errors/reportError';
import { apiEndpoints } from '../../requests/apiEndpoints';
import type { AnyAction, Saga } from '../../state/types';
import {
  CREATE_DEVICE_CREDENTIAL_FAILURE,
  CREATE_DEVICE_CREDENTIAL_SUCCESS,
  credentialReceived,
} from '../actions';
import { clearDeviceCredential } from '../credentialStorage';
import { saveLoginCreds } from '../pin/pinCodeStorage';
import type { AccessTokenBody } from '../types';

const INFO = 'Access token supplied';

/** Gets the credential that lets this device log in later, and starts the session with it. */
export function* createDeviceCredentialHandler({
  token,
  email,
}: AnyAction & { token: AccessTokenBody; email?: string }): Saga<string | null> {
  // Stays undefined until storing begins, which tells the finally block whether there is a write
  // to undo.
  let saving: Promise<void> | undefined;
  try {
    // One that is still here may be another consumer's: a device login must not use it any more.
    yield call(clearDeviceCredential);
    const region: Region = yield select(getRegion);
    const countryCode: CountryCode = yield select(getCountryCode);
    const data: { deviceCredential?: string } = yield call(
      apiEndpoints.doCreateDeviceCredentialRequest,
      token.accessToken,
      region,
    );
    const credential = data?.deviceCredential;
    if (!credential) {
      analyticsTracker.fbTrackEvent('metric_credential', {
        metric: 'failure_credential_not_retrieved',
      });
      // Caught below, so an answer without a credential ends the same way as a failed request.
      throw new Error('Refresh token not retrieved');
    }
    // The promise is kept before it is awaited, because a cancelled saga leaves the yield while
    // the write goes on.
    saving = saveLoginCreds(credential, email, region, countryCode);
    yield saving;
    yield put({ type: CREATE_DEVICE_CREDENTIAL_SUCCESS, data });
    yield put(credentialReceived(credential, token, 'create_device_credential'));
    amplitudeClient.logEventWithProps('Auth - Refresh token request - Success', {
      email,
      region,
      info: INFO,
    });
    yield put(updateBiometricsCredentials.request(email ?? '', credential));
    return credential;
  } catch (error) {
    yield put({ type: CREATE_DEVICE_CREDENTIAL_FAILURE, error });
    recordError(getSentryError(error, 'STORE CREDENTIAL ERROR: '));
    amplitudeClient.logEventWithProps('Auth - Refresh token request - Failed', {
      error,
      info: INFO,
    });
    return null;
  } finally {
    // The session was over before the credential was stored, and storing can't be stopped half-way.
    if (saving && (yield cancelled())) {
      // Clearing has to wait until the write has settled, or the write could put the credential
      // back afterwards. The empty catch lets the clearing go ahead after a failed write too.
      yield saving.catch(() => {});
      yield call(clearDeviceCredential);
    }
  }
}
