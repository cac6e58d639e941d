/*
 * Runs the two-factor login in three steps, each started by its own action. The first looks up the
 * account and opens the prompt where the consumer chooses how to get a code, the second requests
 * the code and opens the screen for entering it, and the third checks it and hands the token to
 * the login's common ending. Between the steps, the screens' params carry the e-mail and the
 * chosen method. Failures are reported and put as error actions, after leaving the screen where
 * staying is of no use.
 */
import { call, delay, put, select } from 'redux-saga/effects';

import { amplitudeClient, analyticsTracker } from '../../analytics/facade';
import { SessionNames, startTrace } from '../../analytics/tracing';
import type { CountryCode, Region } from '../../constants/regions';
import { getRegion } from '../../consumer/selectors';
import { getNotificationToken } from '../../device/getNotificationToken';
import { getSeonDeviceInfo } from '../../device/selectors';
import { getErrorCode, reportError } from '../../errors/reportError';
import { I18n } from '../../i18n/I18n';
import { NavigationService } from '../../navigation/NavigationService';
import { apiEndpoints } from '../../requests/apiEndpoints';
import { shieldHelper, type ShieldHeaders } from '../../requests/shieldHelper';
import type { AnyAction, Saga } from '../../state/types';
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
import { isMobileLogin } from '../mobileLogin';
import { getIs2FAEmailAvailable } from '../selectors';
import type { AccessTokenBody, VerificationMethod } from '../types';

interface Account {
  exists: boolean;
  mobile?: string;
  email?: string;
}

interface LoginAttempt {
  email: string;
  mobile: string;
  countryCode: CountryCode;
  region?: Region | null;
}

/**
 * Uses the phone number or the e-mail, never both. Errors are left to start2FAFlow to catch.
 */
function* lookUpAccount(
  { email, mobile, countryCode, region }: LoginAttempt,
  isMobile: boolean,
): Saga<Account> {
  const notificationToken: string | null = yield call(getNotificationToken);
  const deviceInfo: string | undefined = yield select(getSeonDeviceInfo);
  const headers: ShieldHeaders = yield call(shieldHelper.getHeaders);
  // A tuple, so that it can be spread into both calls with the types and the order kept.
  const shared = [region, notificationToken, deviceInfo, headers] as const;
  const account: Account = isMobile
    ? yield call(apiEndpoints.doMobileInformation, mobile, countryCode, ...shared)
    : yield call(apiEndpoints.doEmailInformation, email, ...shared);
  return account;
}

/** Finds out where a code may be sent, and lets the consumer choose. */
export function* start2FAFlow(attempt: AnyAction & LoginAttempt): Saga {
  // Worked out before the try, because the catch needs it as well.
  const mobileLogin = isMobileLogin(attempt.email, attempt.mobile);
  try {
    const account: Account = yield call(lookUpAccount, attempt, mobileLogin);
    if (account.exists) {
      // Set by handleRefusal in the password login, which puts it before it starts this flow.
      const emailAndSms: boolean = yield select(getIs2FAEmailAvailable);
      amplitudeClient.logEventWithProps('Auth - 2FA challenge', { mobileLogin, emailAndSms });
      yield call(NavigationService.navigate, 'launch', {
        screen: 'twoFactorAuthPrompt',
        params: { mobile: account.mobile ?? null, email: account.email ?? null, mobileLogin },
      });
      return;
    }
    // An unknown account throws nothing, so it gets an error made here. It shows as a login error
    // but skips the report that the catch makes.
    yield call(failLookUp, mobileLogin, new Error('unknown_error'));
  } catch (error) {
    reportError(error, 'LOGIN 2FA ERROR: ', START_2FA_FLOW);
    yield call(failLookUp, mobileLogin, error);
  }
}

/**
 * Shared by both ways to fail, so a missing account and a failed request count under the same
 * metric, such as failure_mobile_information_request.
 */
function* failLookUp(mobileLogin: boolean, error: unknown): Saga {
  analyticsTracker.fbTrackEvent('metric_login_flow', {
    metric: `failure_${mobileLogin ? 'mobile' : 'email'}_information_request`,
  });
  yield put({ type: LOGIN_ERROR, error });
}

/** Some failures can't be mended on the current screen. The message waits until the one before it is on show. */
function* leaveScreen(): Saga {
  yield call(NavigationService.goBack);
  yield delay(350);
}

export function* request2FAVerificationCodeHandler({
  email,
  sendBy,
}: AnyAction & { email: string; sendBy: VerificationMethod }): Saga {
  const trace = startTrace({ name: SessionNames._2FA.request });
  try {
    const region: Region = yield select(getRegion);
    yield call(
      apiEndpoints.do2FAVerificationCodeRequest,
      email,
      sendBy,
      region,
      I18n.currentLocale(),
    );
    // Put before navigating, so the request is marked as done when the next screen opens.
    yield put({ type: REQUEST_2FA_VERIFICATION_CODE_SUCCESS });
    yield call(NavigationService.navigate, 'launch', {
      screen: 'twoFactorAuthCheck',
      params: { email, sendBy },
    });
  } catch (error) {
    reportError(error, 'LOGIN REQUEST 2FA CODE ERROR: ', REQUEST_2FA_VERIFICATION_CODE);
    const code = getErrorCode(error);
    analyticsTracker.fbTrackEvent('metric_request_2FA_code', { metric: `failure_${code}` });
    // For this code the failure is put some 350 ms later, once the screen has been left. For
    // others it is put at once and the consumer stays.
    if (code === 'verification_code_generation_not_allowed') yield call(leaveScreen);
    yield put({ type: REQUEST_2FA_VERIFICATION_CODE_FAILURE, error });
  } finally {
    trace.stop();
  }
}

/**
 * The action's code is renamed, since the catch below has a code of its own: that of the error.
 */
export function* request2FAVerificationCheckHandler({
  email,
  code: verificationCode,
}: AnyAction & { email: string; code: string }): Saga {
  const trace = startTrace({ name: SessionNames._2FA.verification });
  try {
    const notificationToken: string | null = yield call(getNotificationToken);
    const region: Region = yield select(getRegion);
    const data: AccessTokenBody = yield call(
      apiEndpoints.do2FAVerificationCheckRequest,
      email,
      verificationCode,
      notificationToken,
      region,
    );
    // Ends the check itself. The login isn't complete until the next action has been handled,
    // which stores the token.
    yield put({ type: REQUEST_2FA_VERIFICATION_CHECK_SUCCESS });
    yield put({ type: DO_POST_EMAIL_LOGIN_FLOW, data, email });
  } catch (error) {
    reportError(error, 'LOGIN CHECK 2FA CODE ERROR: ', REQUEST_2FA_VERIFICATION_CHECK);
    const code = getErrorCode(error);
    analyticsTracker.fbTrackEvent('metric_check_2FA_code', { metric: `failure_${code}` });
    // With no attempts left or no code to compare with, typing again can't help, so the consumer
    // goes back to the previous screen. Other errors leave the screen open for another try.
    if (['max_sms_code_attempts', 'sms_code_not_found'].includes(code)) yield call(leaveScreen);
    yield put({ type: REQUEST_2FA_VERIFICATION_CHECK_FAILURE, error });
  } finally {
    // Runs after success and failure alike, and when leaveScreen was called the trace includes its
    // wait.
    trace.stop();
  }
}
