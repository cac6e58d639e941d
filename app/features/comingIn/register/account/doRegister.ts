import AsyncStorage from '@react-native-async-storage/async-storage';

import { amplitudeClient } from '#/core/analytics/facade';
import { SessionNames, startTrace } from '#/core/analytics/tracing';
import type { Region } from '#/core/constants/regions';
import {
  BASIC_LOGIN_COUNTRY_CODE,
  BASIC_LOGIN_REGION,
  LAST_USER_EMAIL,
  LAST_USER_MOBILE,
  ONBOARDING_FLAGS,
} from '#/core/constants/storageKeys';
import { reportError } from '#/core/errors/reportError';
import { getRegionFromCountryCode } from '#/core/helpers/region';
import { I18n } from '#/core/i18n/I18n';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { setAuthToken, setCountryCode, setRegion } from '#/core/requests/context';
import { action, type Action } from '#/core/state/actions';
import { call, put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { setRegionData } from '#/features/account/consumer/actions';
import { PIN_CODE_SET } from '#/features/comingIn/auth/actions';
import {
  clearDeviceCredential,
  storeRegistrationId,
} from '#/features/comingIn/auth/credentialStorage';
import { getNotificationToken } from '#/features/service/device/getNotificationToken';
import { recordError } from '#/platform/measuring/crashLog';
import {
  REGISTER_ERROR,
  REGISTER_REQUEST,
  registerSuccess,
  RESET_STEP,
  verifyRequired,
} from '../actions';
import { toReport } from '../toReport';
import type { AccountDetails } from '../types';

/** What the next start needs to go on at the SMS code. The prompts come anew, but for push, which is the phone's. */
const remember = async (id: string, details: AccountDetails, region: Region) => {
  // Of an account that was left at its profile: the next start would go on there.
  await clearDeviceCredential();
  await AsyncStorage.removeMany([...ONBOARDING_FLAGS]);
  await AsyncStorage.setMany({
    [LAST_USER_EMAIL]: details.email,
    [LAST_USER_MOBILE]: details.mobile,
    [BASIC_LOGIN_COUNTRY_CODE]: details.countryCode,
    [BASIC_LOGIN_REGION]: region,
  });
  await storeRegistrationId(id);
};

export function* doRegister(details: Action<typeof REGISTER_REQUEST>): Saga {
  const { email, password, mobile, countryCode } = details;
  const trace = startTrace({ name: SessionNames.registration.register });
  try {
    const notificationToken = yield* call(getNotificationToken);
    const region = getRegionFromCountryCode(countryCode);
    // An earlier login may have left another region, and the code is checked in this one.
    setRegion(region);
    setCountryCode(countryCode);
    const { data } = yield* call(
      apiEndpoints.doRegisterRequest,
      email,
      password,
      mobile,
      countryCode,
      notificationToken,
      I18n.currentLocale(),
    );
    // The sign-up stands, but a full phone can't go on with it after a restart.
    yield* call(() => remember(data.id, details, region).catch(recordError));
    // `remember` has dropped an earlier consumer's PIN. Still in the state, it would keep the prompts from the new one.
    yield* put(action(PIN_CODE_SET, { pinCodeEnabledFor: null }));
    yield* put(registerSuccess(data.id, email, mobile));
    // Of an account that was left at its profile. The store has dropped it already.
    setAuthToken(null);
    yield* put(setRegionData(region, countryCode));
    yield* put(verifyRequired());
    amplitudeClient.logEventWithProps('Auth - Register user - Success', {
      email,
      mobile,
      countryCode,
      region,
    });
  } catch (error) {
    reportError(toReport(error), 'REGISTER ERROR: ', REGISTER_REQUEST);
    amplitudeClient.logEventWithProps('Auth - Register user - Failed', {
      email,
      mobile,
      countryCode,
      error: toReport(error),
    });
    yield* put(action(REGISTER_ERROR, { error }));
    yield* put(action(RESET_STEP));
  } finally {
    trace.stop();
  }
}
