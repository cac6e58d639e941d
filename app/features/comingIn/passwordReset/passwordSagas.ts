import { SessionNames, startTrace } from '#/core/analytics/tracing';
import { getErrorCode } from '#/core/errors/reportError';
import { get2FAWillCheckGlobalSMSStatusEnabled } from '#/core/featureFlags/selectors';
import { resetToPasswordDecline } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { sendUntilTold } from '#/core/requests/sendUntilTold';
import { shieldHelper } from '#/core/requests/shieldHelper';
import type { Action } from '#/core/state/actions';
import { call, fork, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { fetchConsumerRegion } from '#/features/account/consumer/fetchConsumerRegion';
import { getRegion } from '#/features/account/consumer/selectors';
import { doFetchSMSStatus } from '#/features/comingIn/smsAvailability/sagas';
import { getNotificationToken } from '#/features/service/device/getNotificationToken';
import { getSeonDeviceInfo } from '#/features/service/device/selectors';
import * as actions from './actions';
import { traceError, trackMetric } from './flowMetrics';
import { isPasswordSet } from './isPasswordSet';
import { logInWithNewPassword } from './logInWithNewPassword';

const { resetPassword: traceNames } = SessionNames;

export function* doEmailInformation({
  email,
}: Action<typeof actions.EMAIL_INFORMATION_REQUEST>): Saga {
  const event = 'metric_email_information';
  const trace = startTrace({ name: traceNames.emailInformation });
  try {
    const region = yield* call(fetchConsumerRegion, email, '', '');
    const notificationToken = yield* call(getNotificationToken);
    const deviceInfo = yield* select(getSeonDeviceInfo);
    const headers = yield* call(shieldHelper.getHeaders);
    const data = yield* call(
      apiEndpoints.doEmailInformation,
      email,
      region,
      notificationToken,
      deviceInfo,
      headers,
    );
    yield* put({ type: actions.EMAIL_INFORMATION_SUCCESS, data });
    if (!data.exists) {
      trackMetric(event, 'failure_unknown-email');
      yield* put({
        type: actions.EMAIL_INFORMATION_FAILURE,
        error: { json: { errorCode: 'unknown-email' } },
      });
      return;
    }
    trackMetric(event, 'success');
    const isSMSStatusChecked = yield* select(get2FAWillCheckGlobalSMSStatusEnabled);
    if (isSMSStatusChecked) yield* call(doFetchSMSStatus);
    NavigationService.navigate('requestPasswordReset', { resetEmail: email });
  } catch (error) {
    trackMetric(event, 'failure_email_information');
    yield* put({ type: actions.EMAIL_INFORMATION_FAILURE, error });
  } finally {
    trace.stop();
  }
}

export function* requestPasswordResetHandler({
  resetEmail,
  sendBy,
  clearResetToken,
}: Action<typeof actions.REQUEST_RESET_PASSWORD_REQUEST>): Saga {
  const event = 'metric_password_reset_request';
  const trace = startTrace({ name: traceNames.request });
  try {
    const region = yield* select(getRegion);
    const headers = yield* call(shieldHelper.getHeaders);
    yield* call(apiEndpoints.doRequestPasswordRequest, resetEmail, sendBy, headers, region);
    yield* put({ type: actions.REQUEST_RESET_PASSWORD_SUCCESS, resetEmail });
    trackMetric(event, 'success');
    NavigationService.navigate('resetPasswordCheck', { sendBy, clearResetToken });
  } catch (error) {
    traceError(trace, error, event);
    yield* put({ type: actions.REQUEST_RESET_PASSWORD_FAILURE, error });
  } finally {
    trace.stop();
  }
}

export function* passwordResetCheckTokenHandler({
  resetEmail,
  resetToken,
}: Action<typeof actions.REQUEST_RESET_PASSWORD_TOKEN_CHECK_REQUEST>): Saga {
  const event = 'metric_password_reset_token_check_req';
  const trace = startTrace({ name: traceNames.checkToken });
  try {
    const region = yield* select(getRegion);
    const deviceInfo = yield* select(getSeonDeviceInfo);
    const reply = yield* call(
      apiEndpoints.doPasswordResetTokenCheckRequest,
      resetEmail,
      resetToken,
      region,
      deviceInfo,
    );
    if (reply?.status === 'TWO_FACTOR_REQUIRED') {
      const { challenges } = reply;
      yield* put({
        type: actions.START_EMAIL_RECOVERY_FLOW,
        email: resetEmail,
        resetToken,
        challenges,
        region,
      });
      NavigationService.navigate('emailRecoveryPrompt', {
        email: resetEmail,
        resetToken,
      });
      return;
    }
    yield* put({
      type: actions.REQUEST_RESET_PASSWORD_TOKEN_CHECK_SUCCESS,
      resetEmail,
      resetToken,
    });
    trackMetric(event, 'success');
    NavigationService.navigate('resetPassword');
  } catch (error) {
    if (getErrorCode(error).toLowerCase() === 'password_reset_declined') {
      NavigationService.dispatch(resetToPasswordDecline());
    }
    traceError(trace, error, event);
    yield* put({ type: actions.REQUEST_RESET_PASSWORD_TOKEN_CHECK_FAILURE, error });
  } finally {
    trace.stop();
  }
}

export function* passwordResetHandler({
  resetEmail,
  password,
  resetToken,
}: Action<typeof actions.RESET_PASSWORD_REQUEST>): Saga {
  const event = 'metric_password_reset';
  const trace = startTrace({ name: traceNames.reset });
  try {
    if (!password) {
      const key = 'no_password';
      trace.incrementMetric(key, 1);
      trackMetric(event, `failure_${key}`);
      // The slice reads the action's own key.
      yield* put({ type: actions.RESET_PASSWORD_FAILURE, key, error: { key } });
      return;
    }
    const region = yield* select(getRegion);
    yield* sendUntilTold(
      `${resetEmail} ${resetToken}`,
      () => apiEndpoints.doPasswordRequest(resetEmail, password, resetToken, region),
      isPasswordSet,
    );
    yield* put({ type: actions.RESET_PASSWORD_SUCCESS });
    trackMetric(event, 'success');
    yield* fork(logInWithNewPassword, resetEmail, password);
  } catch (error) {
    traceError(trace, error, event);
    yield* put({ type: actions.RESET_PASSWORD_FAILURE, error });
  } finally {
    trace.stop();
  }
}
