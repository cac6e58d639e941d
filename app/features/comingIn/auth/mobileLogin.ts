import { DIALLING_CODES } from '#/core/constants/diallingCodes';
import type { CountryCode } from '#/core/constants/regions';
import { getLoginWithPhoneNumberEnabled } from '#/core/featureFlags/selectors';
import { getStore } from '#/core/state/storeHolder';
import type { LoginIdentity, LoginPhone } from './types';

/** An e-mail that is merely missing (a login after a password reset) doesn't make a phone login. */
export const isMobileLogin = (email?: string, mobile?: string): boolean =>
  getLoginWithPhoneNumberEnabled(getStore().getState()) && email === '' && Boolean(mobile);

/** The number that a phone login goes by; nothing for an e-mail login. */
export const getLoginPhone = ({ email, mobile, countryCode }: LoginIdentity): LoginPhone | null =>
  mobile && countryCode && isMobileLogin(email, mobile) ? { mobile, countryCode } : null;

export const prependCountryCode = (mobile: string, countryCode: CountryCode): string =>
  DIALLING_CODES[countryCode].slice(1) + mobile;
