/*
 * Describes the auth state, the tokens it holds and the contexts named in its actions.
 */
import type { CountryCode } from '../constants/regions';

/** Answer to a login, a two-factor check, the sign-up SMS check or a device login; kept whole. */
export interface AccessTokenBody {
  accessToken: string;
  expiresInSeconds: number;
  /**
   * Further fields of the answer are kept but typed unknown, so they must be checked before use.
   */
  [field: string]: unknown;
}

export interface AccessToken extends AccessTokenBody {
  /**
   * expiresInSeconds doesn't say when the count began, so a fixed date is held beside it.
   */
  expiryDate: Date;
}

export interface AuthState {
  isFetching: boolean;
  isPosting: boolean;
  token: AccessToken | null;
  isAuthenticated: boolean;
  /**
   * doSetPinCode sends the account's e-mail under this name, and doPinCodeToggled sends null.
   */
  pinCodeEnabledFor: string | null;
  userEmail: string | null;
  errorMessage?: string | null;
  errorKey?: string | null;
  deviceLoginFailed: boolean;
  countryCode: CountryCode | null;
  is2FAEmailAvailable: boolean;
  registrationId?: string;
  isResetLinkSent?: boolean;
}

export type VerificationMethod = 'SMS' | 'EMAIL';

export type DeviceLoginContext =
  | 'authorize_loop'
  | 'refresh_access_token'
  | 'firebase_token_received';

export type CredentialContext = 'launch' | 'create_device_credential' | 'pin_code' | 'touch_id';
