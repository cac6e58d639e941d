import { amplitudeClient, analyticsTracker } from '#/core/analytics/facade';
import { SessionNames, startTrace } from '#/core/analytics/tracing';
import { getErrorCode, reportError } from '#/core/errors/reportError';
import { I18n } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { shieldHelper } from '#/core/requests/shieldHelper';
import type { Action } from '#/core/state/actions';
import { call, delay, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getRegion } from '#/features/account/consumer/selectors';
import { getNotificationToken } from '#/features/service/device/getNotificationToken';
import { getSeonDeviceInfo } from '#/features/service/device/selectors';
import {
  DO_POST_EMAIL_LOGIN_FLOW,
  LOGIN_ERROR,
  REQUEST_2FA_VERIFICATION_CHECK,
  REQUEST_2FA_VERIFICATION_CHECK_FAILURE,
  REQUEST_2FA_VERIFICATION_CHECK_SUCCESS,
  REQUEST_2FA_VERIFICATION_CODE,
  REQUEST_2FA_VERIFICATION_CODE_FAILURE,
  REQUEST_2FA_VERIFICATION_CODE_SUCCESS,
  START_2FA_FLOW,
} from '../actions';
import { getLoginPhone } from '../mobileLogin';
import { getIs2FAEmailAvailable } from '../selectors';
import type { AccountLookup, LoginPhone } from '../types';

function* lookUpAccount(
  { email, region }: Action<typeof START_2FA_FLOW>,
  phone: LoginPhone | null,
): Saga<AccountLookup> {
  const notificationToken = yield* call(getNotificationToken);
  const deviceInfo = yield* select(getSeonDeviceInfo);
  const headers = yield* call(shieldHelper.getHeaders);
  const shared = [region, notificationToken, deviceInfo, headers] as const;
  return yield* phone
    ? call(apiEndpoints.doMobileInformation, phone.mobile, phone.countryCode, ...shared)
    : call(apiEndpoints.doEmailInformation, email, ...shared);
}

/** Finds out where a code may be sent, and lets the consumer choose. */
export function* start2FAFlow(attempt: Action<typeof START_2FA_FLOW>): Saga {
  const phone = getLoginPhone(attempt);
  const mobileLogin = phone !== null;
  try {
    const account = yield* call(lookUpAccount, attempt, phone);
    if (account.exists) {
      const emailAndSms = yield* select(getIs2FAEmailAvailable);
      amplitudeClient.logEventWithProps('Auth - 2FA challenge', { mobileLogin, emailAndSms });
      NavigationService.navigate('launch', {
        screen: 'twoFactorAuthPrompt',
        params: { mobile: account.mobile ?? null, email: account.email ?? null, mobileLogin },
      });
      return;
    }
    yield* call(failLookUp, mobileLogin, new Error('unknown_error'));
  } catch (error) {
    reportError(error, 'LOGIN 2FA ERROR: ', START_2FA_FLOW);
    yield* call(failLookUp, mobileLogin, error);
  }
}

function* failLookUp(mobileLogin: boolean, error: unknown): Saga {
  analyticsTracker.fbTrackEvent('metric_login_flow', {
    metric: `failure_${mobileLogin ? 'mobile' : 'email'}_information_request`,
  });
  yield* put({ type: LOGIN_ERROR, error });
}

/** Some failures can't be mended on the current screen. The message waits until the one before it is on show. */
function* leaveScreen(): Saga {
  yield* call(NavigationService.goBack);
  yield* delay(350);
}

export function* request2FAVerificationCodeHandler({
  email,
  sendBy,
}: Action<typeof REQUEST_2FA_VERIFICATION_CODE>): Saga {
  const trace = startTrace({ name: SessionNames._2FA.request });
  try {
    const region = yield* select(getRegion);
    yield* call(
      apiEndpoints.do2FAVerificationCodeRequest,
      email,
      sendBy,
      region,
      I18n.currentLocale(),
    );
    yield* put({ type: REQUEST_2FA_VERIFICATION_CODE_SUCCESS });
    NavigationService.navigate('launch', {
      screen: 'twoFactorAuthCheck',
      params: { email, sendBy },
    });
  } catch (error) {
    reportError(error, 'LOGIN REQUEST 2FA CODE ERROR: ', REQUEST_2FA_VERIFICATION_CODE);
    const code = getErrorCode(error);
    analyticsTracker.fbTrackEvent('metric_request_2FA_code', { metric: `failure_${code}` });
    if (code === 'verification_code_generation_not_allowed') yield* call(leaveScreen);
    yield* put({ type: REQUEST_2FA_VERIFICATION_CODE_FAILURE, error });
  } finally {
    trace.stop();
  }
}

export function* request2FAVerificationCheckHandler({
  email,
  code: verificationCode,
}: Action<typeof REQUEST_2FA_VERIFICATION_CHECK>): Saga {
  const trace = startTrace({ name: SessionNames._2FA.verification });
  try {
    const notificationToken = yield* call(getNotificationToken);
    const region = yield* select(getRegion);
    const data = yield* call(
      apiEndpoints.do2FAVerificationCheckRequest,
      email,
      verificationCode,
      notificationToken,
      region,
    );
    yield* put({ type: REQUEST_2FA_VERIFICATION_CHECK_SUCCESS });
    yield* put({ type: DO_POST_EMAIL_LOGIN_FLOW, data, email });
  } catch (error) {
    reportError(error, 'LOGIN CHECK 2FA CODE ERROR: ', REQUEST_2FA_VERIFICATION_CHECK);
    const code = getErrorCode(error);
    analyticsTracker.fbTrackEvent('metric_check_2FA_code', { metric: `failure_${code}` });
    if (['max_sms_code_attempts', 'sms_code_not_found'].includes(code)) yield* call(leaveScreen);
    yield* put({ type: REQUEST_2FA_VERIFICATION_CHECK_FAILURE, error });
  } finally {
    trace.stop();
  }
}
