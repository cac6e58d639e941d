import type { CountryCode, Region } from '../../constants/regions';
import { setRegionData } from '../../consumer/actions';
import { setCountryCode, setRegion } from '../../requests/context';
import { call, put } from '../../state/effects';
import type { Saga } from '../../state/types';
import { saveLoginCreds } from '../pin/pinCodeStorage';

/**
 * Makes the account behind a PIN or a fingerprint the phone's own again, for the next start too. Whoever logged in
 * last may live in another region.
 */
export function* resumeAccount(
  credential: string,
  region: Region,
  countryCode?: CountryCode | null,
): Saga {
  yield* call(saveLoginCreds, credential, null, region, countryCode);
  yield* call(setRegion, region);
  yield* call(setCountryCode, countryCode);
  yield* put(setRegionData(region, countryCode));
}
