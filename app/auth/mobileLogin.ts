import { DIALLING_CODES } from '../constants/diallingCodes';
import type { CountryCode } from '../constants/regions';
import { getLoginWithPhoneNumberEnabled } from '../featureFlags/selectors';
import { getStore } from '../state/storeHolder';

/** An e-mail that is merely missing (a login after a password reset) doesn't make a phone login. */
export const isMobileLogin = (email?: string, mobile?: string): boolean =>
  getLoginWithPhoneNumberEnabled(getStore().getState()) && email === '' && Boolean(mobile);

export const prependCountryCode = (mobile: string, countryCode: CountryCode): string =>
  DIALLING_CODES[countryCode].slice(1) + mobile;
