import AsyncStorage from '@react-native-async-storage/async-storage';

import { amplitudeClient, analyticsTracker } from '#/core/analytics/facade';
import { DEFAULT_LANGUAGE_BY_COUNTRY_CODE } from '#/core/constants/locales';
import { GUEST_EMAIL } from '#/core/constants/login';
import { GUEST_USER_ID } from '#/core/constants/storageKeys';
import { identifyDeviceForErrors, identifyUserForErrors } from '#/core/errors/identifyForErrors';
import { loadAnonymousFeatureFlags } from '#/core/featureFlags/sagas';
import { writeMark } from '#/core/helpers/marks';
import { getCurrentLocale, setConsumerId } from '#/core/requests/context';
import { inTime } from '#/core/requests/inTime';
import { call, select } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import type { Saga } from '#/core/state/types';
import { getCountryCode, getRegion } from '#/features/account/consumer/selectors';
import { getDeviceCountry } from '#/platform/device/deviceCountry';
import { attribution } from '#/platform/measuring/attribution';
import { randomUUID } from '#/platform/security/randomUUID';

const identifyGuest = (guestUserId: string) => {
  amplitudeClient.setUserId(guestUserId);
  analyticsTracker.identifyUser({ userId: guestUserId });
  amplitudeClient.setUserProperties({ isGuest: true, linkedGuestUserId: guestUserId });
  identifyUserForErrors(GUEST_EMAIL, guestUserId);
  identifyDeviceForErrors();
  attribution.setRequestMetadata('$amplitude_user_id', guestUserId);
  setConsumerId(guestUserId);
};

/** A device without a remembered consumer gets an identity of its own; every device gets its flags. */
export function* doSetAnonymousUserFFAndAnalytics(hasRememberedUser: boolean): Saga {
  let guestUserId = yield* call(() => AsyncStorage.getItem(GUEST_USER_ID));
  if (!hasRememberedUser) {
    if (!guestUserId) {
      guestUserId = randomUUID();
      yield* call(writeMark, GUEST_USER_ID, guestUserId);
    }
    yield* call(identifyGuest, guestUserId);
  }
  const region = yield* select(getRegion);
  const countryCode = yield* select(getCountryCode);
  // Without the flag service the app goes on with the flags that it holds.
  yield* call(guard(inTime(loadAnonymousFeatureFlags)), {
    region,
    countryCode,
    locale: getCurrentLocale() ?? DEFAULT_LANGUAGE_BY_COUNTRY_CODE[countryCode],
    guestUserId,
    deviceCountry: getDeviceCountry(),
  });
}
