import type { CountryCode, Region } from '#/core/constants/regions';
import { setCountryCode, setRegion } from '#/core/requests/context';
import { call, put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { setRegionData } from '#/features/account/consumer/actions';
import { NO_STORED_CREDENTIAL } from '../actions';
import { saveLoginCreds } from '../credentialStorage';

/**
 * Makes the account behind a PIN or a fingerprint the phone's own again, for the next start too. Whoever logged in
 * last may live in another region.
 */
export function* resumeAccount(
  credential: string,
  region: Region,
  countryCode?: CountryCode | null,
): Saga {
  // Whoever was signed in, or on the way, may be another consumer.
  yield* put({ type: NO_STORED_CREDENTIAL });
  yield* call(saveLoginCreds, credential, null, region, countryCode);
  yield* call(setRegion, region);
  yield* call(setCountryCode, countryCode);
  yield* put(setRegionData(region, countryCode));
}
