import AsyncStorage from '@react-native-async-storage/async-storage';

import { settings } from '#/core/config/settings';
import {
  COUNTRY_CODES_BY_REGION,
  DEFAULT_COUNTRY_CODES_BY_REGION,
  type CountryCode,
  type Region,
} from '#/core/constants/regions';
import {
  BASIC_LOGIN_COUNTRY_CODE,
  BASIC_LOGIN_REGION,
  LAST_USER_EMAIL,
  PIN_CODE_ENABLED_FOR,
} from '#/core/constants/storageKeys';
import { identifyDeviceForErrors } from '#/core/errors/identifyForErrors';
import { initialiseLocale } from '#/core/i18n/locale';
import { setCountryCode, setRegion } from '#/core/requests/context';
import { call, put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { setRegionData } from '#/features/account/consumer/actions';
import { PIN_CODE_SET, USER_EMAIL_SET } from '#/features/comingIn/auth/actions';
import { getDeviceCountry } from '#/platform/device/deviceCountry';

const fallbackToDefaultCountryCode = (): CountryCode => {
  const region = settings.defaultRegion;
  const deviceCountry = getDeviceCountry();
  return (
    COUNTRY_CODES_BY_REGION[region].find(code => code === deviceCountry) ??
    DEFAULT_COUNTRY_CODES_BY_REGION[region]
  );
};

/**
 * Puts what the device remembers of the last consumer into the store and the request context, above all the country
 * that holds until somebody logs in.
 */
export function* doLaunchState(): Saga {
  const stored = yield* call(() =>
    AsyncStorage.getMany([
      PIN_CODE_ENABLED_FOR,
      LAST_USER_EMAIL,
      BASIC_LOGIN_REGION,
      BASIC_LOGIN_COUNTRY_CODE,
    ]),
  );
  const pinCodeEnabledFor = stored[PIN_CODE_ENABLED_FOR];
  const userEmail = stored[LAST_USER_EMAIL];
  yield* put({ type: PIN_CODE_SET, pinCodeEnabledFor });
  if (userEmail) yield* put({ type: USER_EMAIL_SET, userEmail });

  const region = ((userEmail && stored[BASIC_LOGIN_REGION]) || settings.defaultRegion) as Region;
  const countryCode = userEmail
    ? (stored[BASIC_LOGIN_COUNTRY_CODE] as CountryCode | null)
    : fallbackToDefaultCountryCode();
  yield* call(setRegion, region);
  yield* call(setCountryCode, countryCode);
  yield* call(initialiseLocale, region, countryCode);
  yield* put(setRegionData(region, countryCode));
  yield* call(identifyDeviceForErrors);
}
