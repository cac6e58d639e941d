import { all, takeLatest } from 'redux-saga/effects';

import { guard } from '../state/sagaHelpers';
import type { Saga } from '../state/types';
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
  yield all([
    takeLatest(actions.EMAIL_INFORMATION_REQUEST, guard(doEmailInformation)),
    takeLatest(actions.REQUEST_RESET_PASSWORD_REQUEST, guard(requestPasswordResetHandler)),
    takeLatest(
      actions.REQUEST_RESET_PASSWORD_TOKEN_CHECK_REQUEST,
      guard(passwordResetCheckTokenHandler),
    ),
    takeLatest(actions.RESET_PASSWORD_REQUEST, guard(passwordResetHandler)),
    takeLatest(
      actions.EMAIL_RECOVERY_CHALLENGE_CHECK_REQUEST,
      guard(emailRecoveryChallengeCheckHandler),
    ),
    takeLatest(
      actions.EMAIL_RECOVERY_PASSWORD_RESET_REQUEST,
      guard(emailRecoveryPasswordResetPasswordHandler),
    ),
  ]);
}
