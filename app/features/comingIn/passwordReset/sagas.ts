import { takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { untilLogIn } from '#/features/comingIn/auth/untilLogIn';
import * as actions from './actions';
import {
  emailRecoveryChallengeCheckHandler,
  emailRecoveryPasswordResetPasswordHandler,
} from './emailRecoverySagas';
import {
  doEmailInformation,
  passwordResetCheckTokenHandler,
  passwordResetHandler,
  requestPasswordResetHandler,
} from './passwordSagas';

export function* passwordResetRoot(): Saga {
  yield* takeLatest(actions.EMAIL_INFORMATION_REQUEST, untilLogIn(doEmailInformation));
  yield* takeLatest(
    actions.REQUEST_RESET_PASSWORD_REQUEST,
    untilLogIn(requestPasswordResetHandler),
  );
  yield* takeLatest(
    actions.REQUEST_RESET_PASSWORD_TOKEN_CHECK_REQUEST,
    untilLogIn(passwordResetCheckTokenHandler),
  );
  yield* takeLatest(actions.RESET_PASSWORD_REQUEST, untilLogIn(passwordResetHandler));
  yield* takeLatest(
    actions.EMAIL_RECOVERY_CHALLENGE_CHECK_REQUEST,
    untilLogIn(emailRecoveryChallengeCheckHandler),
  );
  yield* takeLatest(
    actions.EMAIL_RECOVERY_PASSWORD_RESET_REQUEST,
    untilLogIn(emailRecoveryPasswordResetPasswordHandler),
  );
}
