import { takeEvery, takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { untilLogIn } from '#/features/comingIn/auth/untilLogIn';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import { doRegister } from './account/doRegister';
import * as actions from './actions';
import { doRegisterMarketingSubscription, doRegisterStep1 } from './profileSagas';
import { doVerify } from './sms/doVerify';
import { doVerifyFlow } from './sms/doVerifyFlow';
import { logInNewConsumer } from './sms/logInNewConsumer';
import { resendVerifyCode } from './sms/resendVerifyCode';

export function* registerRoot(): Saga {
  yield* takeLatest(actions.REGISTER_REQUEST, untilLogIn(doRegister));
  yield* takeLatest(actions.REGISTER_STEP_1_REQUEST, untilSignOut(doRegisterStep1));
  yield* takeEvery(actions.VERIFY_REQUEST, untilLogIn(doVerify));
  yield* takeLatest(actions.VERIFY_SUCCESS, untilSignOut(logInNewConsumer));
  yield* takeLatest(actions.VERIFY_REQUIRED, untilLogIn(doVerifyFlow));
  yield* takeLatest(actions.RESEND_VERIFY_REQUEST, untilLogIn(resendVerifyCode));
  yield* takeLatest(actions.SUBSCRIPTION_REQUEST, untilSignOut(doRegisterMarketingSubscription));
}
