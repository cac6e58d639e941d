import { all, call, fork, put, race, select, take, takeEvery } from 'redux-saga/effects';

import { analyticsTracker } from '../analytics/facade';
import {
  DEVICE_LOGIN_ERROR,
  DEVICE_LOGIN_SUCCESS,
  NEW_ACCESS_TOKEN_RECEIVED,
  SESSION_ENDS,
  SIGN_OUT_FAILURE,
  SIGN_OUT_SUCCESS,
  deviceLoginRequest,
} from '../auth/actions';
import { getAuthToken } from '../auth/selectors';
import type { AccessToken } from '../auth/types';
import type { CountryCode, Region } from '../constants/regions';
import { getCountryCode, getRegion } from '../consumer/selectors';
import { guard } from '../state/sagaHelpers';
import type { AnyAction, Saga } from '../state/types';
import {
  EXTERNAL_REQUEST,
  LUMORA_REQUEST,
  LUMORA_ROUTINE_REQUEST,
  MOBILE_API_PROXY_REQUEST,
  SHOP_DIRECTORY_AUTHORIZED_REQUEST,
  SHOP_DIRECTORY_REQUEST,
} from './actionTypes';
import { NETWORK_ERROR_MESSAGE } from './constants';
import { failTokenListeners, setAuthToken } from './context';
import { requestOfOutcome } from './request';
import { isAboutToExpire } from './tokenExpiry';
import type { LegacyApiError, RequestAction } from './types';

type Endpoint = (...args: unknown[]) => unknown;

const logErrorEvent = (action: string, failure: unknown) => {
  const { message, json, error: statusCode }: LegacyApiError = Object(failure);
  if (message === 'Timeout' || message === NETWORK_ERROR_MESSAGE) {
    analyticsTracker.trackEvent('network_failure', { action, message });
  } else {
    analyticsTracker.trackEvent('request_failure', {
      action,
      code: json?.errorCode,
      message: message || json?.message,
      statusCode,
    });
  }
};

/** Gives a token that is still good for this request. Fails when none can be had: nothing is sent then. */
function* ensureToken(): Saga<string> {
  let token: AccessToken | null = yield select(getAuthToken);
  if (!token || isAboutToExpire(token)) {
    yield put(deviceLoginRequest('refresh_access_token'));
    // After a sign-out the request must not go on with the next consumer's token.
    const outcome: AnyAction = yield take([
      DEVICE_LOGIN_SUCCESS,
      DEVICE_LOGIN_ERROR,
      ...SESSION_ENDS,
    ]);
    if (outcome.type !== DEVICE_LOGIN_SUCCESS) throw new Error('The access token was not renewed');
    token = yield select(getAuthToken);
  }
  yield call(setAuthToken, token);
  if (!token) throw new Error('There is no access token');
  return token.accessToken;
}

/** What an endpoint function is handed before its own arguments, by request type. */
function* coreArguments(): Saga<unknown[]> {
  const accessToken = yield* ensureToken();
  const region: Region | undefined = yield select(getRegion);
  return [accessToken, region];
}

function* shopDirectoryArguments(): Saga<unknown[]> {
  const countryCode: CountryCode = yield select(getCountryCode);
  return [countryCode];
}

function* shopDirectoryAuthorizedArguments(): Saga<unknown[]> {
  const accessToken = yield* ensureToken();
  const countryCode: CountryCode = yield select(getCountryCode);
  return [countryCode, accessToken];
}

function* mobileApiProxyArguments(): Saga<unknown[]> {
  const accessToken = yield* ensureToken();
  const countryCode: CountryCode = yield select(getCountryCode);
  const region: Region | undefined = yield select(getRegion);
  return [countryCode, accessToken, region];
}

/** Reports to the feature's own two types, or to the stages of its routine. */
const outcomeOf = (action: RequestAction) => {
  const { successArgs, failureArgs } = action;
  if ('routine' in action) {
    const { routine } = action;
    return {
      failureType: routine.FAILURE,
      success: (data: unknown) => routine.success({ data, ...successArgs } as never),
      failure: (error: unknown) =>
        routine.failure({
          ...(error instanceof Error ? {} : Object(error)),
          ...failureArgs,
        } as never),
    };
  }
  const { successType, failureType } = action;
  return {
    failureType,
    success: (data: unknown) => ({ type: successType, data, ...successArgs }),
    failure: (error: unknown) => ({ type: failureType, error, ...failureArgs }),
  };
};

/** A sign-out fails what still waits for its answer: the next consumer must not get the last one's data. */
function* callUntilSignOut(request: Endpoint, args: readonly unknown[]): Saga<unknown> {
  const { data, signOut }: { data?: unknown; signOut?: AnyAction } = yield race({
    data: call(request, ...args),
    signOut: take([SIGN_OUT_SUCCESS, SIGN_OUT_FAILURE]),
  });
  if (signOut) throw new Error('The consumer signed out');
  return data;
}

const requestWith = (getOuterArguments?: () => Saga<unknown[]>) =>
  function* doRequest(action: RequestAction): Saga {
    const outcome = outcomeOf(action);
    const answer = (result: AnyAction) => {
      requestOfOutcome.set(result, action);
      return put(result);
    };
    try {
      const endpoint = action.apiFunction as Endpoint;
      const request = getOuterArguments
        ? (endpoint(...(yield* getOuterArguments())) as Endpoint)
        : endpoint;
      const data = yield* callUntilSignOut(request, action.apiArgumentsArray ?? []);
      yield answer(outcome.success(data));
    } catch (error) {
      logErrorEvent(outcome.failureType, error);
      yield answer(outcome.failure(error));
    }
  };

const doLumoraRequest = requestWith(coreArguments);
const doExternalRequest = requestWith();
const doShopDirectoryRequest = requestWith(shopDirectoryArguments);
const doShopDirectoryAuthorizedRequest = requestWith(shopDirectoryAuthorizedArguments);
const doMobileApiProxyRequest = requestWith(mobileApiProxyArguments);

export function* watchLumoraRequests(): Saga {
  yield takeEvery(LUMORA_REQUEST, guard(doLumoraRequest));
}

export function* watchLumoraRoutineRequests(): Saga {
  yield takeEvery(LUMORA_ROUTINE_REQUEST, guard(doLumoraRequest));
}

export function* watchExternalRequests(): Saga {
  yield takeEvery(EXTERNAL_REQUEST, guard(doExternalRequest));
}

export function* watchShopDirectoryRequests(): Saga {
  yield takeEvery(SHOP_DIRECTORY_REQUEST, guard(doShopDirectoryRequest));
}

export function* watchShopDirectoryAuthorizedRequests(): Saga {
  yield takeEvery(SHOP_DIRECTORY_AUTHORIZED_REQUEST, guard(doShopDirectoryAuthorizedRequest));
}

export function* watchMobileApiProxyRequests(): Saga {
  yield takeEvery(MOBILE_API_PROXY_REQUEST, guard(doMobileApiProxyRequest));
}

/** Keeps the request context's copy of the token as the store has it. */
function* doSetToken(): Saga {
  const token: AccessToken | null = yield select(getAuthToken);
  yield call(setAuthToken, token);
}

function* watchSetToken(): Saga {
  yield takeEvery([DEVICE_LOGIN_SUCCESS, NEW_ACCESS_TOKEN_RECEIVED], guard(doSetToken));
}

/** A guest, or the next consumer, never sends the token of who signed out. */
function* watchSignOut(): Saga {
  yield takeEvery(SESSION_ENDS, () => setAuthToken(null));
}

function* watchFailedRefresh(): Saga {
  yield takeEvery(DEVICE_LOGIN_ERROR, ({ error }: AnyAction) =>
    failTokenListeners(error ?? new Error('The access token was not renewed')),
  );
}

export default function* requestRoot(): Saga {
  yield all(
    [
      watchLumoraRequests,
      watchLumoraRoutineRequests,
      watchExternalRequests,
      watchShopDirectoryRequests,
      watchShopDirectoryAuthorizedRequests,
      watchMobileApiProxyRequests,
      watchSetToken,
      watchSignOut,
      watchFailedRefresh,
    ].map(watcher => fork(watcher)),
  );
}
