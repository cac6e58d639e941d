import { call, fork, put, select } from 'redux-saga/effects';

import { SessionNames, startTrace } from '../analytics/tracing';
import type { CountryCode, Region } from '../constants/regions';
import { getCountryCode, getRegion } from '../consumer/selectors';
import { NavigationService } from '../navigation/NavigationService';
import { apiEndpoints } from '../requests/apiEndpoints';
import type { AnyAction, Saga } from '../state/types';
import * as actions from './actions';
import { trackFailure } from './flowMetrics';
import { logInWithNewPassword } from './logInWithNewPassword';
import { getEmailRecoveryTwoFactorChallenges } from './selectors';
import type { ChallengeAnswers } from './types';

const { emailRecovery: traceNames } = SessionNames;

export function* emailRecoveryChallengeCheckHandler({
  email,
  code,
  twoFactorChallenges,
  countryCode,
  region,
}: AnyAction): Saga {
  const trace = startTrace({ name: traceNames.check2FA });
  try {
    yield call(
      apiEndpoints.doEmailRecoveryTwoFactorChallengesCheck,
      email,
      code,
      twoFactorChallenges,
      countryCode,
      region,
    );
    yield put({ type: actions.EMAIL_RECOVERY_CHALLENGE_CHECK_SUCCESS });
    NavigationService.navigate('resetPassword', { emailRecovery: true });
  } catch (error) {
    trackFailure('metric_email_recovery_2FA_Challenge', error);
    yield put({ type: actions.EMAIL_RECOVERY_CHALLENGE_CHECK_FAILURE, error });
  } finally {
    trace.stop();
  }
}

export function* emailRecoveryPasswordResetPasswordHandler({
  email,
  code,
  newPassword,
}: AnyAction): Saga {
  const trace = startTrace({ name: traceNames.resetPassword });
  try {
    const region: Region | null = yield select(getRegion);
    const countryCode: CountryCode = yield select(getCountryCode);
    const answers: ChallengeAnswers = yield select(getEmailRecoveryTwoFactorChallenges);
    yield call(
      apiEndpoints.doEmailRecoveryPasswordResetConfirm,
      email,
      newPassword,
      code,
      answers,
      countryCode,
      region,
    );
    yield put({ type: actions.EMAIL_RECOVERY_PASSWORD_RESET_SUCCESS });
    yield fork(logInWithNewPassword, email, newPassword);
  } catch (error) {
    trackFailure('metric_email_recovery_2FA_password_reset', error);
    yield put({ type: actions.EMAIL_RECOVERY_PASSWORD_RESET_FAILURE, error });
  } finally {
    trace.stop();
  }
}
