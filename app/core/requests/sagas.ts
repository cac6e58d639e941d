import { analyticsTracker } from '#/core/analytics/facade';
import { asApiError } from '#/core/errors/asApiError';
import { isRefusal } from '#/core/errors/isRefusal';
import { call, fork, race, select, takeAnybodys, takeEvery } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import { getStore } from '#/core/state/storeHolder';
import type { Saga } from '#/core/state/types';
import { UnansweredError } from '#/core/state/UnansweredError';
import { getCountryCode, getRegion } from '#/features/account/consumer/selectors';
import {
  DEVICE_LOGIN_ERROR,
  DEVICE_LOGIN_SUCCESS,
  NEW_ACCESS_TOKEN_RECEIVED,
  NOT_AUTHENTICATED,
  SESSION_ENDS,
  SIGN_OUT_FAILURE,
  SIGN_OUT_SUCCESS,
  deviceLoginRequest,
} from '#/features/comingIn/auth/actions';
import { getAuthToken } from '#/features/comingIn/auth/selectors';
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
import { ensureToken } from './ensureToken';
import { keepFresh } from './freshness';
import { forgetScreenData } from './kestro/screenCache';
import { putOutcome, takeEveryRequest } from './requestEffects';
import type { RequestAction } from './types';
import { onTokenNeeded } from './validAccessToken';

type Endpoint = (...args: unknown[]) => unknown;

const logErrorEvent = (action: string, failure: unknown) => {
  const { message, json, error: statusCode } = asApiError(failure);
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

/** What an endpoint function is handed before its own arguments, by request type. */
function* coreArguments(): Saga<unknown[]> {
  const accessToken = yield* ensureToken();
  const region = yield* select(getRegion);
  return [accessToken, region];
}

function* shopDirectoryArguments(): Saga<unknown[]> {
  const countryCode = yield* select(getCountryCode);
  return [countryCode];
}

function* shopDirectoryAuthorizedArguments(): Saga<unknown[]> {
  const accessToken = yield* ensureToken();
  const countryCode = yield* select(getCountryCode);
  return [countryCode, accessToken];
}

function* mobileApiProxyArguments(): Saga<unknown[]> {
  const accessToken = yield* ensureToken();
  const countryCode = yield* select(getCountryCode);
  const region = yield* select(getRegion);
  return [countryCode, accessToken, region];
}

/** What was accepted is not told as refused. */
function* findLostAnswer(error: unknown, { readBack }: RequestAction): Saga<unknown> {
  if (!readBack || isRefusal(error) || !(yield* select(getAuthToken))) return undefined;
  yield* readBack.load();
  return yield* select(readBack.find);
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

class SignedOutError extends UnansweredError {}

/** The next consumer must not get the last one's data, nor hear of their failures. */
function* callUntilSignOut(send: () => unknown): Saga<unknown> {
  const { data, signOut } = yield* race({
    data: call(send),
    signOut: takeAnybodys([SIGN_OUT_SUCCESS, SIGN_OUT_FAILURE]),
  });
  if (signOut) throw new SignedOutError();
  return data;
}

const requestWith = (getOuterArguments?: () => Saga<unknown[]>) =>
  function* doRequest(action: RequestAction): Saga {
    const outcome = outcomeOf(action);
    try {
      const endpoint = action.apiFunction as Endpoint;
      const request = getOuterArguments
        ? (endpoint(...(yield* getOuterArguments())) as Endpoint)
        : endpoint;
      const data = yield* keepFresh(action, () =>
        callUntilSignOut(() => request(...(action.apiArgumentsArray ?? []))),
      );
      yield* putOutcome(outcome.success(data));
    } catch (error) {
      // It ends without an outcome, and so does who waits for one.
      if (error instanceof SignedOutError) return;
      logErrorEvent(outcome.failureType, error);
      const found = yield* callUntilSignOut(() => guard(findLostAnswer)(error, action));
      yield* putOutcome(found ? outcome.success(found) : outcome.failure(error));
    }
  };

const doLumoraRequest = requestWith(coreArguments);
const doExternalRequest = requestWith();
const doShopDirectoryRequest = requestWith(shopDirectoryArguments);
const doShopDirectoryAuthorizedRequest = requestWith(shopDirectoryAuthorizedArguments);
const doMobileApiProxyRequest = requestWith(mobileApiProxyArguments);

function* watchLumoraRequests(): Saga {
  yield* takeEveryRequest(LUMORA_REQUEST, doLumoraRequest);
}

function* watchLumoraRoutineRequests(): Saga {
  yield* takeEveryRequest(LUMORA_ROUTINE_REQUEST, doLumoraRequest);
}

function* watchExternalRequests(): Saga {
  yield* takeEveryRequest(EXTERNAL_REQUEST, doExternalRequest);
}

function* watchShopDirectoryRequests(): Saga {
  yield* takeEveryRequest(SHOP_DIRECTORY_REQUEST, doShopDirectoryRequest);
}

function* watchShopDirectoryAuthorizedRequests(): Saga {
  yield* takeEveryRequest(SHOP_DIRECTORY_AUTHORIZED_REQUEST, doShopDirectoryAuthorizedRequest);
}

function* watchMobileApiProxyRequests(): Saga {
  yield* takeEveryRequest(MOBILE_API_PROXY_REQUEST, doMobileApiProxyRequest);
}

/** Keeps the request context's copy of the token as the store has it. */
function* doSetToken(): Saga {
  setAuthToken(yield* select(getAuthToken));
}

function* watchSetToken(): Saga {
  yield* takeEvery([DEVICE_LOGIN_SUCCESS, NEW_ACCESS_TOKEN_RECEIVED], doSetToken);
}

/** A guest, or the next consumer, never sends the token of who signed out, nor sees what their screens loaded. */
function* watchSignOut(): Saga {
  yield* takeEvery(SESSION_ENDS, () => setAuthToken(null));
  yield* takeEvery([SIGN_OUT_SUCCESS, SIGN_OUT_FAILURE], forgetScreenData);
}

function* watchFailedRefresh(): Saga {
  yield* takeEvery(
    [DEVICE_LOGIN_ERROR, NOT_AUTHENTICATED],
    ({ error }: { type: string; error?: unknown }) =>
      failTokenListeners(error ?? new Error('The access token was not renewed')),
  );
}

export default function* requestRoot(): Saga {
  onTokenNeeded(() => getStore().dispatch(deviceLoginRequest('refresh_access_token')));
  const watchers = [
    watchLumoraRequests,
    watchLumoraRoutineRequests,
    watchExternalRequests,
    watchShopDirectoryRequests,
    watchShopDirectoryAuthorizedRequests,
    watchMobileApiProxyRequests,
    watchSetToken,
    watchSignOut,
    watchFailedRefresh,
  ];
  for (const watcher of watchers) yield* fork(watcher);
}
