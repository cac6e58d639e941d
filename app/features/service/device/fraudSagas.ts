import { generateLMHeaders } from '#/core/requests/headers';
import { shieldHelper } from '#/core/requests/shieldHelper';
import { call, fork, put, select, takeLatest } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import type { Saga } from '#/core/state/types';
import { SIGN_OUT_FAILURE, SIGN_OUT_SUCCESS } from '#/features/comingIn/auth/actions';
import { PRELOAD_SUCCESS } from '#/features/comingIn/launch/actions';
import { randomUUID } from '#/platform/security/randomUUID';
import { getSeonDeviceInfo } from '#/platform/security/seon';
import { doProfileRequest } from '#/platform/security/threatmetrix';
import { deviceActions } from './actions';
import { getThreatmetrixSessionId } from './selectors';

// Three services profile the device. Guarded requests carry what they answer; an empty answer keeps the last one.

function* doThreatmetrixProfiling(): Saga {
  const held = yield* select(getThreatmetrixSessionId);
  const threatmetrixSessionId = yield* call(doProfileRequest, held);
  if (!threatmetrixSessionId) return;
  yield* put({ type: deviceActions.THREATMETRIX_SESSION_ID_RECEIVED, threatmetrixSessionId });
}

export function* watchThreatmetrixProfiling(): Saga {
  yield* takeLatest(
    [deviceActions.APP_DID_ENTER_FOREGROUND, PRELOAD_SUCCESS],
    doThreatmetrixProfiling,
  );
}

function* doSeonProfiling(): Saga {
  const seonDeviceInfo = yield* call(getSeonDeviceInfo, randomUUID());
  if (seonDeviceInfo) yield* put({ type: deviceActions.SEON_DEVICE_INFO_RECEIVED, seonDeviceInfo });
}

export function* watchSeonDeviceInfo(): Saga {
  // Not waited for: the service may never answer.
  yield* fork(guard(doSeonProfiling));
  // A sign-out empties the slice, and the next log-in is guarded too.
  yield* takeLatest(
    [deviceActions.APP_DID_ENTER_FOREGROUND, SIGN_OUT_SUCCESS, SIGN_OUT_FAILURE],
    doSeonProfiling,
  );
}

export function* doShieldInit(): Saga {
  yield* call(shieldHelper.start, generateLMHeaders()['user-agent']);
}
