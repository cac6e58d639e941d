import { SessionNames, startTrace } from '#/core/analytics/tracing';
import { NavigationService } from '#/core/navigation/NavigationService';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { sendUntilTold } from '#/core/requests/sendUntilTold';
import type { Action } from '#/core/state/actions';
import { call, fork, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getCountryCode, getRegion } from '#/features/account/consumer/selectors';
import * as actions from './actions';
import { trackFailure } from './flowMetrics';
import { isPasswordSet } from './isPasswordSet';
import { logInWithNewPassword } from './logInWithNewPassword';
import { getEmailRecoveryTwoFactorChallenges } from './selectors';

const { emailRecovery: traceNames } = SessionNames;

export function* emailRecoveryChallengeCheckHandler({
  email,
  code,
  twoFactorChallenges,
  countryCode,
  region,
}: Action<typeof actions.EMAIL_RECOVERY_CHALLENGE_CHECK_REQUEST>): Saga {
  const trace = startTrace({ name: traceNames.check2FA });
  try {
    yield* call(
      apiEndpoints.doEmailRecoveryTwoFactorChallengesCheck,
      email,
      code,
      twoFactorChallenges,
      countryCode,
      region,
    );
    yield* put({ type: actions.EMAIL_RECOVERY_CHALLENGE_CHECK_SUCCESS });
    NavigationService.navigate('resetPassword', { emailRecovery: true });
  } catch (error) {
    trackFailure('metric_email_recovery_2FA_Challenge', error);
    yield* put({ type: actions.EMAIL_RECOVERY_CHALLENGE_CHECK_FAILURE, error });
  } finally {
    trace.stop();
  }
}

export function* emailRecoveryPasswordResetPasswordHandler({
  email,
  code,
  newPassword,
}: Action<typeof actions.EMAIL_RECOVERY_PASSWORD_RESET_REQUEST>): Saga {
  const trace = startTrace({ name: traceNames.resetPassword });
  try {
    const region = yield* select(getRegion);
    const countryCode = yield* select(getCountryCode);
    const answers = yield* select(getEmailRecoveryTwoFactorChallenges);
    yield* sendUntilTold(
      `${email} ${code}`,
      () =>
        apiEndpoints.doEmailRecoveryPasswordResetConfirm(
          email,
          newPassword,
          code,
          answers,
          countryCode,
          region,
        ),
      isPasswordSet,
    );
    yield* put({ type: actions.EMAIL_RECOVERY_PASSWORD_RESET_SUCCESS });
    yield* fork(logInWithNewPassword, email, newPassword);
  } catch (error) {
    trackFailure('metric_email_recovery_2FA_password_reset', error);
    yield* put({ type: actions.EMAIL_RECOVERY_PASSWORD_RESET_FAILURE, error });
  } finally {
    trace.stop();
  }
}
