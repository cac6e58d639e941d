import { takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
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
  yield* takeLatest(actions.EMAIL_INFORMATION_REQUEST, doEmailInformation);
  yield* takeLatest(actions.REQUEST_RESET_PASSWORD_REQUEST, requestPasswordResetHandler);
  yield* takeLatest(
    actions.REQUEST_RESET_PASSWORD_TOKEN_CHECK_REQUEST,
    passwordResetCheckTokenHandler,
  );
  yield* takeLatest(actions.RESET_PASSWORD_REQUEST, passwordResetHandler);
  yield* takeLatest(
    actions.EMAIL_RECOVERY_CHALLENGE_CHECK_REQUEST,
    emailRecoveryChallengeCheckHandler,
  );
  yield* takeLatest(
    actions.EMAIL_RECOVERY_PASSWORD_RESET_REQUEST,
    emailRecoveryPasswordResetPasswordHandler,
  );
}
