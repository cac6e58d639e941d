import { analyticsActions } from '#/core/analytics/actions';
import { floodlightAppSignUpCountryCode } from '#/core/analytics/eventTables';
import { analyticsTracker } from '#/core/analytics/facade';
import { getIdfaFromDevice } from '#/core/config/deviceFacts';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { call, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { errorText } from './errorText';

const reportFailure = (conversion: string, text: string) =>
  analyticsTracker.fbTrackEvent('metric_launch_saga', {
    metric: `floodlight_${conversion}_${text}`,
  });

type Conversion = (countryCode: string, advertisingId: string | null) => Promise<unknown>;

/** Tells the ad platform, in the countries where it has a tag. Gives the tag's code. */
function* sendConversion(conversion: Conversion, event: string): Saga<string | undefined> {
  const country = yield* select(getCountryCode);
  const floodlightCountryCode = floodlightAppSignUpCountryCode[country];
  if (floodlightCountryCode) {
    const advertisingId = yield* call(getIdfaFromDevice);
    yield* call(conversion, country, advertisingId);
    analyticsTracker.fbTrackEvent(event);
  }
  return floodlightCountryCode;
}

export function* userLoginAnalytics(): Saga {
  try {
    const floodlightCountryCode = yield* call(
      sendConversion,
      apiEndpoints.floodlightAppLogin,
      'gtag_login_success',
    );
    yield* put(
      floodlightCountryCode
        ? { type: analyticsActions.USER_LOGIN_SUCCESS, floodlightCountryCode }
        : { type: analyticsActions.USER_LOGIN_FAILURE, errorMessage: 'floodlight failed' },
    );
  } catch (error) {
    const text = errorText(error);
    reportFailure('app_login', text);
    yield* put({
      type: analyticsActions.USER_LOGIN_FAILURE,
      errorMessage: `POST AUTH FLOODLIGHT FAILED ${text}`,
    });
  }
}

export function* userRegistrationAnalytics(): Saga {
  try {
    analyticsTracker.fbEventCompleteRegistration();
    const floodlightCountryCode = yield* call(
      sendConversion,
      apiEndpoints.floodlightAppSignUp,
      'gtag_signup_success',
    );
    yield* put({
      type: analyticsActions.RECORD_USER_REGISTRATION_ANALYTICS_SUCCESS,
      floodlightCountryCode,
    });
  } catch (error) {
    const text = errorText(error);
    reportFailure('app_install', text);
    yield* put({
      type: analyticsActions.RECORD_USER_REGISTRATION_ANALYTICS_FAILURE,
      errorMessage: `FLOODLIGHT PRELOAD FAILED ${text}`,
    });
  }
}
