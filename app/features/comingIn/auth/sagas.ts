import { fork, takeLatest, takeLeading } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import type { Saga } from '#/core/state/types';
import { launchFlow } from '#/features/comingIn/launch/start/launchFlow';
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
import { doLoginFlow, doPostEmailLoginFlow } from './password/login';
import { doSendResetLinkRequest } from './password/sendResetLink';
import {
  request2FAVerificationCheckHandler,
  request2FAVerificationCodeHandler,
  start2FAFlow,
} from './password/twoFactor';
import { doPinCodeLogin } from './pin/pinLogin';
import { doPinCodeToggled, doSetPinCode } from './pin/pinSetup';
import { createDeviceCredentialHandler } from './session/createDeviceCredential';
import { doDeviceLogin } from './session/deviceLogin';
import { authentication } from './session/session';
import { untilLogIn } from './untilLogIn';
import { untilSignOut } from './untilSignOut';

export function* authRoot(): Saga {
  yield* fork(guard(launchFlow));
  yield* fork(guard(authentication));
  yield* takeLatest(NEW_ACCESS_TOKEN_RECEIVED, untilSignOut(createDeviceCredentialHandler));
  yield* takeLatest(LOGIN_REQUEST, untilLogIn(doLoginFlow));
  yield* takeLatest(SEND_RESET_LINK_REQUEST, untilLogIn(doSendResetLinkRequest));
  // Everybody who asks while a device login runs gets its answer.
  yield* takeLeading(DEVICE_LOGIN_REQUEST, untilSignOut(doDeviceLogin));
  yield* takeLatest(PIN_CODE_TOGGLED, doPinCodeToggled);
  yield* takeLatest(SET_PIN_CODE, doSetPinCode);
  yield* takeLatest(PIN_CODE_LOGIN, doPinCodeLogin);
  yield* takeLatest(START_2FA_FLOW, untilLogIn(start2FAFlow));
  yield* takeLatest(REQUEST_2FA_VERIFICATION_CODE, untilLogIn(request2FAVerificationCodeHandler));
  yield* takeLatest(REQUEST_2FA_VERIFICATION_CHECK, untilLogIn(request2FAVerificationCheckHandler));
  yield* takeLatest(DO_POST_EMAIL_LOGIN_FLOW, doPostEmailLoginFlow);
}
