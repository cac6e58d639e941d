/*
 * Logs a consumer in with e-mail or phone number and password. doLoginFlow settles the kind of
 * login, finds the account's region, sets the locale and then asks for a token. On success it
 * hands the token on in an action that doPostEmailLoginFlow has the fields for, and that saga
 * stores it and opens the main screens. What is thrown on the way goes to handleRefusal, which
 * turns the error code into a two-factor check, another screen or a login error. One Attempt
 * object is shared by these steps.
 */
import { call, put, select } from 'redux-saga/effects';

import { marketing } from '../../../platform/marketing';
import { amplitudeClient, analyticsTracker } from '../../analytics/facade';
import {
  Attributes,
  SessionNames,
  putTraceLoginAttribute,
  startTrace,
  type TraceHandle,
} from '../../analytics/tracing';
import { settings } from '../../config/settings';
import { COUNTRY_CODES_BY_REGION, type CountryCode, type Region } from '../../constants/regions';
import { fetchConsumerRegion } from '../../consumer/fetchConsumerRegion';
import { getCountryCode } from '../../consumer/selectors';
import { getNotificationToken } from '../../device/getNotificationToken';
import { getSeonDeviceInfo } from '../../device/selectors';
import { getErrorCode, reportError } from '../../errors/reportError';
import { RESET_FEED } from '../../feed/actions';
import { blockCrossover } from '../../helpers/region';
import { initialiseLocale } from '../../i18n/locale';
import { postAuthFlow } from '../../launch/actions';
import { navigateToMain } from '../../navigation/actions';
import { NavigationService } from '../../navigation/NavigationService';
import { apiEndpoints } from '../../requests/apiEndpoints';
import { shieldHelper, type ShieldHeaders } from '../../requests/shieldHelper';
import type { AnyAction, Saga } from '../../state/types';
import {
  CLEAR_AUTH_ERROR,
  DO_POST_EMAIL_LOGIN_FLOW,
  LOGIN_ERROR,
  LOGIN_REQUEST,
  START_2FA_FLOW,
  UPDATE_2FA_EMAIL_AVAILABILITY,
  loginSuccess,
  newAccessTokenReceived,
} from '../actions';
import { isMobileLogin, prependCountryCode } from '../mobileLogin';
import type { AccessTokenBody } from '../types';

interface LoginDetails {
  email: string;
  mobile: string;
  password: string;
  countryCode: CountryCode;
}

/**
 * The region is filled in while the login runs, so it is still undefined if the look-up fails.
 */
interface Attempt extends LoginDetails {
  isMobile: boolean;
  region?: Region | null;
}

const { loginTypes } = Attributes;

const trackFlow = (metric: string) =>
  analyticsTracker.fbTrackEvent('metric_login_flow', { metric });

/** What an event tells of who logs in. */
const identityOf = ({ isMobile, mobile, email }: Attempt) => (isMobile ? { mobile } : { email });

const logOutcome = (attempt: Attempt, outcome: 'Success' | 'Failed', details: object) =>
  amplitudeClient.logEventWithProps(
    `Auth - Login with ${attempt.isMobile ? 'phone' : 'email'} and password - ${outcome}`,
    { ...identityOf(attempt), ...details },
  );

/**
 * Expects the region to be looked up already. The token, device info and headers are collected
 * here, just before the request that needs them.
 */
function* requestLogin({
  isMobile,
  email,
  mobile,
  password,
  countryCode,
  region,
}: Attempt): Saga<AccessTokenBody> {
  const notificationToken: string | null = yield call(getNotificationToken);
  const deviceInfo: string | undefined = yield select(getSeonDeviceInfo);
  const headers: ShieldHeaders = yield call(shieldHelper.getHeaders);
  // The arguments go by position, and the phone request has the country code as an extra third
  // one.
  const data: AccessTokenBody = isMobile
    ? yield call(
        apiEndpoints.doLoginWithPhoneRequest,
        mobile,
        password,
        countryCode,
        notificationToken,
        region,
        deviceInfo,
        headers,
      )
    : yield call(
        apiEndpoints.doLoginRequest,
        email,
        password,
        notificationToken,
        region,
        deviceInfo,
        headers,
      );
  return data;
}

/** The back end may refuse a right password too, and want something else done first. */
function* handleRefusal(error: unknown, attempt: Attempt, trace: TraceHandle): Saga {
  const { isMobile, email, mobile, countryCode, region, password } = attempt;
  // Lower-cased, so the case labels below must be lower case as well.
  const code = getErrorCode(error).toLowerCase();
  logOutcome(attempt, 'Failed', { error: code });
  switch (code) {
    case 'login_2fa_required':
    case 'login_2fa_required_no_email':
      // Comes before the start of the flow, because start2FAFlow reads the availability from the
      // store when it builds the prompt.
      yield put({
        type: UPDATE_2FA_EMAIL_AVAILABILITY,
        is2FAEmailAvailable: code === 'login_2fa_required',
      });
      yield put({ type: START_2FA_FLOW, email, mobile, countryCode, region });
      return;
    case 'authentication_declined':
      // The next screen explains the refusal, so no old error should remain on the login form.
      yield put({ type: CLEAR_AUTH_ERROR });
      yield call(NavigationService.navigate, 'loginDecline');
      return;
    case 'force_password_reset_required':
      yield put({ type: CLEAR_AUTH_ERROR });
      yield call(NavigationService.navigate, 'passwordResetRequired', {
        isMobileLogin: isMobile,
        request: isMobile
          ? {
              consumerPhoneNumber: prependCountryCode(mobile, countryCode),
              phoneNumberCountryCode: countryCode,
            }
          : { consumerEmail: email },
      });
      return;
    // Failures of the region look-up or the connection end here too, since all of doLoginFlow's
    // steps share one catch.
    default: {
      // The report gets the password's length in place of the password.
      const action = { email, mobile, countryCode, passwordLength: password.length };
      reportError({ error, action }, 'LOGIN ERROR: ', LOGIN_REQUEST);
      trace.incrementMetric(code, 1);
      trackFlow(`failure_${code}`);
      // A phone login gets a wording of its own for wrong credentials. Other errors are passed on
      // as they came.
      const isWrongMobile = isMobile && code === 'authentication_failure';
      yield put({
        type: LOGIN_ERROR,
        error: isWrongMobile ? { key: 'authentication_failure_mobile' } : error,
      });
    }
  }
}

export function* doLoginFlow(details: AnyAction & LoginDetails): Saga {
  const { email, mobile, password, countryCode } = details;
  // Decided once, so the trace, the request, the events and the refusal agree on the kind of
  // login.
  const attempt: Attempt = { ...details, isMobile: isMobileLogin(email, mobile) };
  const trace = startTrace({
    name: SessionNames.login[attempt.isMobile ? 'mobileAndPassword' : 'emailAndPassword'],
  });
  try {
    // Checked before any request. The return still passes through finally, so the trace is
    // stopped.
    if (!password) {
      trackFlow('failure_no_password');
      trace.incrementMetric('no_password', 1);
      yield put({ type: LOGIN_ERROR, error: { key: 'no_password' } });
      return;
    }
    // Written to the shared attempt, from which requestLogin, handleRefusal and the success event
    // read it.
    attempt.region = yield call(fetchConsumerRegion, email, mobile, countryCode);
    const accountCountry: CountryCode = yield select(getCountryCode);
    // The default region stands in just for the locale. The attempt keeps its empty region for the
    // login request.
    yield call(initialiseLocale, attempt.region ?? settings.defaultRegion, accountCountry);
    // Done before requestLogin, so for a blocked region the password isn't sent.
    if (blockCrossover(attempt.region, accountCountry, COUNTRY_CODES_BY_REGION)) {
      yield put({ type: LOGIN_ERROR, error: { key: 'email_exists_in_another_region' } });
      return;
    }
    const data: AccessTokenBody = yield call(requestLogin, attempt);
    // The two-factor check ends with this same action, so both ways of logging in share their last
    // steps. For a phone login the email is an empty string.
    yield put({ type: DO_POST_EMAIL_LOGIN_FLOW, data, email });
    putTraceLoginAttribute(
      attempt.isMobile ? loginTypes.mobileAndPassword : loginTypes.emailAndPassword,
    );
    logOutcome(attempt, 'Success', { region: attempt.region });
  } catch (error) {
    yield call(handleRefusal, error, attempt, trace);
  } finally {
    trace.stop();
  }
}

/** Completes a login by password or by two-factor check. */
export function* doPostEmailLoginFlow({
  data,
  email,
}: AnyAction & { data: AccessTokenBody; email: string }): Saga {
  // The token is put into the store before the main screens open, and success is tracked last, so
  // a throw on the way leaves it uncounted. A failure here is reported but puts no login error.
  try {
    yield put(loginSuccess(data));
    yield put(newAccessTokenReceived(data, email));
    yield call(NavigationService.dispatch, navigateToMain());
    yield put({ type: RESET_FEED });
    yield put(postAuthFlow());
    marketing.setAutoDisplayPaused(false);
    trackFlow('success');
    analyticsTracker.trackEvent('login', { type: 'standard' });
  } catch (error) {
    reportError(error, 'doPostEmailLoginFlow ERROR: ', DO_POST_EMAIL_LOGIN_FLOW);
  }
}
