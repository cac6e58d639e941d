import { settings } from '#/core/config/settings';
import type { CountryCode, Region } from '#/core/constants/regions';
import { asApiError } from '#/core/errors/asApiError';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { setCountryCode, setRegion } from '#/core/requests/context';
import { shieldHelper } from '#/core/requests/shieldHelper';
import { call, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { isMobileLogin } from '#/features/comingIn/auth/mobileLogin';
import type { AccountLookup } from '#/features/comingIn/auth/types';
import { getNotificationToken } from '#/features/service/device/getNotificationToken';
import { getSeonDeviceInfo } from '#/features/service/device/selectors';
import { setRegionData } from './actions';

function* lookUp(
  email: string,
  mobile: string,
  countryCode: CountryCode | '',
  region: Region,
): Saga<AccountLookup> {
  const headers = yield* call(shieldHelper.getHeaders);
  const notificationToken = yield* call(getNotificationToken);
  const deviceInfo = yield* select(getSeonDeviceInfo);
  const rest = [region, notificationToken, deviceInfo, headers] as const;
  return isMobileLogin(email, mobile) && countryCode
    ? yield* call(apiEndpoints.doMobileInformation, mobile, countryCode, ...rest)
    : yield* call(apiEndpoints.doEmailInformation, email, ...rest);
}

/**
 * Finds out which region holds an account, and makes it the app's region. An account that exists nowhere
 * belongs to the region that was asked. Null when no region could tell.
 */
export function* fetchConsumerRegion(
  email: string,
  mobile: string,
  countryCode: CountryCode | '',
  region: Region = settings.defaultRegion,
): Saga<Region | null> {
  try {
    const reply = yield* call(lookUp, email, mobile, countryCode, region);
    if (!reply.exists) return region;
    setRegion(reply.region);
    setCountryCode(reply.countryCode);
    yield* put(setRegionData(reply.region, reply.countryCode));
    return reply.region;
  } catch (error) {
    const { defaultRegion } = settings;
    if (region !== defaultRegion || asApiError(error).error !== 404) return null;
    const fallback: Region = defaultRegion === 'OCEANIA' ? 'NORTH_AMERICA' : 'OCEANIA';
    return yield* call(fetchConsumerRegion, email, mobile, countryCode, fallback);
  }
}
