import { amplitudeClient, analyticsTracker } from '#/core/analytics/facade';
import {
  Attributes,
  SessionNames,
  putTraceLoginAttribute,
  startTrace,
  type TraceHandle,
} from '#/core/analytics/tracing';
import { settings } from '#/core/config/settings';
import { COUNTRY_CODES_BY_REGION, type Region } from '#/core/constants/regions';
import { getErrorCode, reportError } from '#/core/errors/reportError';
import { initialiseLocale } from '#/core/i18n/locale';
import { navigateToMain } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { shieldHelper } from '#/core/requests/shieldHelper';
import type { Action } from '#/core/state/actions';
import { call, put, select } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import type { Saga } from '#/core/state/types';
import { fetchConsumerRegion } from '#/features/account/consumer/fetchConsumerRegion';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { postAuthFlow } from '#/features/comingIn/launch/actions';
import { doLaunchState } from '#/features/comingIn/launch/start/countryBeforeLogin';
import { getNotificationToken } from '#/features/service/device/getNotificationToken';
import { getSeonDeviceInfo } from '#/features/service/device/selectors';
import { RESET_FEED } from '#/features/shopping/feed/actions';
import { marketing } from '#/platform/measuring/marketing';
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
import { getLoginPhone, prependCountryCode } from '../mobileLogin';
import type { AccessTokenBody, LoginIdentity, LoginPhone } from '../types';

interface Attempt extends LoginIdentity {
  password: string;
  phone: LoginPhone | null;
  region?: Region | null;
}

const { loginTypes } = Attributes;

const trackFlow = (metric: string) =>
  analyticsTracker.fbTrackEvent('metric_login_flow', { metric });

/** What an event tells of who logs in. */
const identityOf = ({ phone, email }: Attempt) => (phone ? { mobile: phone.mobile } : { email });

const logOutcome = (attempt: Attempt, outcome: 'Success' | 'Failed', details: object) =>
  amplitudeClient.logEventWithProps(
    `Auth - Login with ${attempt.phone ? 'phone' : 'email'} and password - ${outcome}`,
    { ...identityOf(attempt), ...details },
  );

function* requestLogin({ phone, email, password, region }: Attempt): Saga<AccessTokenBody> {
  const notificationToken = yield* call(getNotificationToken);
  const deviceInfo = yield* select(getSeonDeviceInfo);
  const headers = yield* call(shieldHelper.getHeaders);
  const shared = [notificationToken, region, deviceInfo, headers] as const;
  return yield* phone
    ? call(
        apiEndpoints.doLoginWithPhoneRequest,
        phone.mobile,
        password,
        phone.countryCode,
        ...shared,
      )
    : call(apiEndpoints.doLoginRequest, email, password, ...shared);
}

/** The back end may refuse a right password too, and want something else done first. */
function* handleRefusal(error: unknown, attempt: Attempt, trace: TraceHandle): Saga {
  const { phone, email, mobile, countryCode, region, password } = attempt;
  const code = getErrorCode(error).toLowerCase();
  logOutcome(attempt, 'Failed', { error: code });
  switch (code) {
    case 'login_2fa_required':
    case 'login_2fa_required_no_email':
      yield* put({
        type: UPDATE_2FA_EMAIL_AVAILABILITY,
        is2FAEmailAvailable: code === 'login_2fa_required',
      });
      yield* put({ type: START_2FA_FLOW, email, mobile, countryCode, region });
      return;
    case 'authentication_declined':
      yield* put({ type: CLEAR_AUTH_ERROR });
      NavigationService.navigate('loginDecline');
      return;
    case 'force_password_reset_required':
      yield* put({ type: CLEAR_AUTH_ERROR });
      NavigationService.navigate('passwordResetRequired', {
        isMobileLogin: phone !== null,
        request: phone
          ? {
              consumerPhoneNumber: prependCountryCode(phone.mobile, phone.countryCode),
              phoneNumberCountryCode: phone.countryCode,
            }
          : { consumerEmail: email },
      });
      return;
    default: {
      const action = { email, mobile, countryCode, passwordLength: password.length };
      reportError({ error, action }, 'LOGIN ERROR: ', LOGIN_REQUEST);
      trace.incrementMetric(code, 1);
      trackFlow(`failure_${code}`);
      const isWrongMobile = phone && code === 'authentication_failure';
      yield* put({
        type: LOGIN_ERROR,
        error: isWrongMobile ? { key: 'authentication_failure_mobile' } : error,
      });
    }
  }
}

/** Accounts of the European brand log in only in its own build, and those of the other brand never do there. */
export const blockCrossover = (
  accountRegion: string | null | undefined,
  countryCode: string | null | undefined,
  countryCodesByRegion: Partial<Record<Region, readonly string[]>>,
): boolean => {
  const isEuropeanBuild = settings.defaultRegion === 'EUROPE';
  if (accountRegion === 'EUROPE') {
    const isEuropeanCountry = countryCodesByRegion.EUROPE?.some(code => code === countryCode);
    return !isEuropeanBuild || !isEuropeanCountry;
  }
  return isEuropeanBuild && Boolean(accountRegion);
};

export function* doLoginFlow(details: Action<typeof LOGIN_REQUEST>): Saga {
  const { email, mobile, password = '', countryCode } = details;
  const attempt: Attempt = { email, mobile, password, countryCode, phone: getLoginPhone(details) };
  const trace = startTrace({
    name: SessionNames.login[attempt.phone ? 'mobileAndPassword' : 'emailAndPassword'],
  });
  try {
    if (!password) {
      trackFlow('failure_no_password');
      trace.incrementMetric('no_password', 1);
      yield* put({ type: LOGIN_ERROR, error: { key: 'no_password' } });
      return;
    }
    attempt.region = yield* call(fetchConsumerRegion, email, mobile ?? '', countryCode ?? '');
    const accountCountry = yield* select(getCountryCode);
    yield* call(initialiseLocale, attempt.region ?? settings.defaultRegion, accountCountry);
    if (blockCrossover(attempt.region, accountCountry, COUNTRY_CODES_BY_REGION)) {
      // The sign-up would propose that account's country, where a new one is refused as well.
      yield* call(guard(doLaunchState));
      yield* put({ type: LOGIN_ERROR, error: { key: 'email_exists_in_another_region' } });
      return;
    }
    const data = yield* call(requestLogin, attempt);
    yield* put({ type: DO_POST_EMAIL_LOGIN_FLOW, data, email });
    putTraceLoginAttribute(
      attempt.phone ? loginTypes.mobileAndPassword : loginTypes.emailAndPassword,
    );
    logOutcome(attempt, 'Success', { region: attempt.region });
  } catch (error) {
    yield* call(handleRefusal, error, attempt, trace);
  } finally {
    trace.stop();
  }
}

/** Completes a login by password or by two-factor check. */
export function* doPostEmailLoginFlow({
  data,
  email,
}: Action<typeof DO_POST_EMAIL_LOGIN_FLOW>): Saga {
  try {
    yield* put(loginSuccess(data));
    yield* put(newAccessTokenReceived(data, email));
    yield* call(NavigationService.dispatch, navigateToMain());
    yield* put({ type: RESET_FEED });
    yield* put(postAuthFlow());
    marketing.setAutoDisplayPaused(false);
    trackFlow('success');
    analyticsTracker.trackEvent('login', { type: 'standard' });
  } catch (error) {
    reportError(error, 'doPostEmailLoginFlow ERROR: ', DO_POST_EMAIL_LOGIN_FLOW);
  }
}
