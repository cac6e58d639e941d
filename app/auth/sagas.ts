/*
 * Connects the auth actions to the sagas that answer them. The launch and session flows are
 * started at once as forks, and the rest wait for their action. Most use takeLatest, where a
 * repeated request replaces the one still running.
 */
import { fork, takeLatest, takeLeading } from 'redux-saga/effects';

import { guard } from '../state/sagaHelpers';
import type { Saga } from '../state/types';
import {
  DEVICE_LOGIN_REQUEST,
  DO_POST_EMAIL_LOGIN_FLOW,
  LOGIN_REQUEST,
  NEW_ACCESS_TOKEN_RECEIVED,
  PIN_CODE_LOGIN,
  PIN_CODE_TOGGLED,
  REQUEST_2FA_VERIFICATION_CHECK,
  REQUEST_2FA_VERIFICATION_CODE,
  SEND_RESET_LINK_REQUEST,
  SET_PIN_CODE,
  START_2FA_FLOW,
} from './actions';
import { createDeviceCredentialHandler } from './session/createDeviceCredential';
import { doDeviceLogin } from './session/deviceLogin';
import { launchFlow } from './appStart/launchFlow';
import { doLoginFlow, doPostEmailLoginFlow } from './password/login';
import { doPinCodeLogin } from './pin/pinLogin';
import { doPinCodeToggled, doSetPinCode } from './pin/pinSetup';
import { doSendResetLinkRequest } from './password/sendResetLink';
import { authentication } from './session/session';
import {
  request2FAVerificationCheckHandler,
  request2FAVerificationCodeHandler,
  start2FAFlow,
} from './password/twoFactor';
import { untilSignOut } from './untilSignOut';

export function* authRoot(): Saga {
  // Forked rather than called: a call would hold back the watchers below until the flow had ended.
  yield fork(guard(launchFlow));
  yield fork(guard(authentication));
  // A newer token cancels the run for the older one, and the handler clears up after itself if
  // that happens while it stores a credential.
  yield takeLatest(NEW_ACCESS_TOKEN_RECEIVED, guard(untilSignOut(createDeviceCredentialHandler)));
  yield takeLatest(LOGIN_REQUEST, guard(doLoginFlow));
  yield takeLatest(SEND_RESET_LINK_REQUEST, guard(doSendResetLinkRequest));
  // Everybody who asks while a device login runs gets its answer.
  yield takeLeading(DEVICE_LOGIN_REQUEST, guard(untilSignOut(doDeviceLogin)));
  // This has to be a watcher apart from SET_PIN_CODE, since doPinCodeToggled is still waiting for
  // the set-up to end when doSetPinCode runs.
  yield takeLatest(PIN_CODE_TOGGLED, guard(doPinCodeToggled));
  yield takeLatest(SET_PIN_CODE, guard(doSetPinCode));
  yield takeLatest(PIN_CODE_LOGIN, guard(doPinCodeLogin));
  yield takeLatest(START_2FA_FLOW, guard(start2FAFlow));
  yield takeLatest(REQUEST_2FA_VERIFICATION_CODE, guard(request2FAVerificationCodeHandler));
  yield takeLatest(REQUEST_2FA_VERIFICATION_CHECK, guard(request2FAVerificationCheckHandler));
  yield takeLatest(DO_POST_EMAIL_LOGIN_FLOW, guard(doPostEmailLoginFlow));
}
