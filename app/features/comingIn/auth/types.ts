import type { CountryCode, Region } from '#/core/constants/regions';

/** Answer to a login, a two-factor check, the sign-up SMS check or a device login; kept whole. */
export interface AccessTokenBody {
  accessToken: string;
  expiresInSeconds: number;
  [field: string]: unknown;
}

export interface AccessToken extends AccessTokenBody {
  expiryDate: Date;
}

export interface DeviceCredentialAnswer {
  deviceCredential?: string;
}

/** Whether an account has an e-mail address or mobile number, and what may be told of it before the login. */
export interface AccountLookup {
  exists: boolean;
  region: Region;
  countryCode?: CountryCode;
  email?: string;
  mobile?: string;
  shouldDisableEmailVerification?: boolean;
}

/** An e-mail login has no mobile or an empty one, a phone login an empty e-mail. */
export interface LoginIdentity {
  email: string;
  mobile?: string;
  countryCode?: CountryCode;
}

export interface LoginPhone {
  mobile: string;
  countryCode: CountryCode;
}

/** Says whose link to send; the back-end takes it as it is. */
export interface ResetLinkRequest {
  consumerEmail?: string;
  consumerPhoneNumber?: string;
  phoneNumberCountryCode?: CountryCode;
}

export interface AuthState {
  isFetching: boolean;
  isPosting: boolean;
  token: AccessToken | null;
  isAuthenticated: boolean;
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
