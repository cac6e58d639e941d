import type { CountryCode, Region } from '#/core/constants/regions';
import { t } from '#/core/i18n/I18n';
import { action, NO_ACTION, type Failure, type NoFields, type Success } from '#/core/state/actions';
import { getStore } from '#/core/state/storeHolder';
import { getIsGuest } from '#/features/service/device/selectors';
import type {
  AccessTokenBody,
  CredentialContext,
  DeviceCredentialAnswer,
  DeviceLoginContext,
  LoginIdentity,
  ResetLinkRequest,
  VerificationMethod,
} from './types';

export const LOGIN_REQUEST = 'auth/LOGIN_REQUEST';
export const LOGIN_SUCCESS = 'auth/LOGIN_SUCCESS';
export const LOGIN_ERROR = 'auth/LOGIN_ERROR';
export const CLEAR_AUTH_ERROR = 'auth/CLEAR_AUTH_ERROR';

export const SIGN_OUT_REQUEST = 'auth/SIGN_OUT_REQUEST';
/** Whether somebody asked for it or the session was lost. */
export const SIGN_OUT_STARTED = 'auth/SIGN_OUT_STARTED';
export const SIGN_OUT_SUCCESS = 'auth/SIGN_OUT_SUCCESS';
export const SIGN_OUT_FAILURE = 'auth/SIGN_OUT_FAILURE';

export const SEND_RESET_LINK_REQUEST = 'auth/SEND_RESET_LINK_REQUEST';
export const SEND_RESET_LINK_SUCCESS = 'auth/SEND_RESET_LINK_SUCCESS';
export const SEND_RESET_LINK_FAILURE = 'auth/SEND_RESET_LINK_FAILURE';

const CREATE_DEVICE_CREDENTIAL_REQUEST = 'auth/CREATE_DEVICE_CREDENTIAL_REQUEST';
export const CREATE_DEVICE_CREDENTIAL_SUCCESS = 'auth/CREATE_DEVICE_CREDENTIAL_SUCCESS';
export const CREATE_DEVICE_CREDENTIAL_FAILURE = 'auth/CREATE_DEVICE_CREDENTIAL_FAILURE';

export const DEVICE_LOGIN_REQUEST = 'auth/DEVICE_LOGIN_REQUEST';
export const DEVICE_LOGIN_SUCCESS = 'auth/DEVICE_LOGIN_SUCCESS';
export const DEVICE_LOGIN_ERROR = 'auth/DEVICE_LOGIN_ERROR';

export const NOT_AUTHENTICATED = 'auth/NOT_AUTHENTICATED';
/** Nobody is signed in. It also ends a session quietly, without the calls and screens of a sign-out. */
export const NO_STORED_CREDENTIAL = 'auth/NO_STORED_CREDENTIAL';
export const NEW_ACCESS_TOKEN_RECEIVED = 'auth/NEW_ACCESS_TOKEN_RECEIVED';
export const CREDENTIAL_RECEIVED = 'auth/CREDENTIAL_RECEIVED';
export const USER_EMAIL_SET = 'auth/USER_EMAIL_SET';

export const PIN_CODE_SET = 'auth/PIN_CODE_SET';
export const SET_PIN_CODE = 'auth/SET_PIN_CODE';
export const PIN_CODE_TOGGLED = 'auth/PIN_CODE_TOGGLED';
export const PIN_SETUP_COMPLETED = 'auth/PIN_SETUP_COMPLETED';
export const PIN_CODE_LOGIN = 'auth/PIN_CODE_LOGIN';
export const PIN_CODE_LOGIN_SUCCESS = 'auth/PIN_CODE_LOGIN_SUCCESS';
export const PIN_CODE_LOGIN_FAILURE = 'auth/PIN_CODE_LOGIN_FAILURE';

export const RESET_AUTH_ERROR = 'auth/RESET_AUTH_ERROR';
export const DO_POST_EMAIL_LOGIN_FLOW = 'auth/DO_POST_EMAIL_LOGIN_FLOW';
export const RESET_AUTH_INACTIVE_TIMEOUT = 'auth/RESET_AUTH_INACTIVE_TIMEOUT';

/** After each of these nobody is signed in. */
export const SESSION_ENDS = [SIGN_OUT_SUCCESS, SIGN_OUT_FAILURE, NO_STORED_CREDENTIAL] as const;

export const START_2FA_FLOW = 'START_2FA_FLOW';
export const UPDATE_2FA_EMAIL_AVAILABILITY = 'UPDATE_2FA_EMAIL_AVAILABILITY';
export const REQUEST_2FA_VERIFICATION_CODE = 'REQUEST_2FA_VERIFICATION_CODE';
export const REQUEST_2FA_VERIFICATION_CODE_SUCCESS = 'REQUEST_2FA_VERIFICATION_CODE_SUCCESS';
export const REQUEST_2FA_VERIFICATION_CODE_FAILURE = 'REQUEST_2FA_VERIFICATION_CODE_FAILURE';
export const REQUEST_2FA_VERIFICATION_CHECK = 'REQUEST_2FA_VERIFICATION_CHECK';
export const REQUEST_2FA_VERIFICATION_CHECK_SUCCESS = 'REQUEST_2FA_VERIFICATION_CHECK_SUCCESS';
export const REQUEST_2FA_VERIFICATION_CHECK_FAILURE = 'REQUEST_2FA_VERIFICATION_CHECK_FAILURE';

declare module '#/core/state/actions' {
  interface ActionFields {
    [LOGIN_REQUEST]: LoginIdentity & { password?: string };
    [LOGIN_SUCCESS]: Success<AccessTokenBody>;
    [LOGIN_ERROR]: Failure;
    [CLEAR_AUTH_ERROR]: NoFields;
    [SIGN_OUT_REQUEST]: { delta?: number };
    [SIGN_OUT_STARTED]: NoFields;
    [SIGN_OUT_SUCCESS]: NoFields;
    [SIGN_OUT_FAILURE]: Failure;
    [SEND_RESET_LINK_REQUEST]: { request: ResetLinkRequest };
    [SEND_RESET_LINK_SUCCESS]: NoFields;
    [SEND_RESET_LINK_FAILURE]: NoFields;
    [CREATE_DEVICE_CREDENTIAL_REQUEST]: NoFields;
    [CREATE_DEVICE_CREDENTIAL_SUCCESS]: Success<DeviceCredentialAnswer>;
    [CREATE_DEVICE_CREDENTIAL_FAILURE]: Failure;
    [DEVICE_LOGIN_REQUEST]: { context: DeviceLoginContext };
    [DEVICE_LOGIN_SUCCESS]: { token: AccessTokenBody };
    [DEVICE_LOGIN_ERROR]: Failure;
    [NOT_AUTHENTICATED]: NoFields;
    [NO_STORED_CREDENTIAL]: NoFields;
    [NEW_ACCESS_TOKEN_RECEIVED]: { token: AccessTokenBody; email?: string };
    [CREDENTIAL_RECEIVED]: {
      deviceCredential: string | null;
      token?: AccessTokenBody;
      context: CredentialContext;
    };
    [USER_EMAIL_SET]: { userEmail: string | null };
    [PIN_CODE_SET]: { pinCodeEnabledFor: string | null };
    [SET_PIN_CODE]: { pinCode: string };
    [PIN_CODE_TOGGLED]: { enabled: boolean; offersCancel?: boolean };
    [PIN_SETUP_COMPLETED]: NoFields;
    [PIN_CODE_LOGIN]: { pinCode?: string };
    [PIN_CODE_LOGIN_SUCCESS]: NoFields;
    [PIN_CODE_LOGIN_FAILURE]: { errorMessage?: string };
    [RESET_AUTH_ERROR]: NoFields;
    [DO_POST_EMAIL_LOGIN_FLOW]: { data: AccessTokenBody; email: string };
    [RESET_AUTH_INACTIVE_TIMEOUT]: NoFields;
    [START_2FA_FLOW]: LoginIdentity & { region?: Region | null };
    [UPDATE_2FA_EMAIL_AVAILABILITY]: { is2FAEmailAvailable: boolean };
    [REQUEST_2FA_VERIFICATION_CODE]: { email: string; sendBy: VerificationMethod };
    [REQUEST_2FA_VERIFICATION_CODE_SUCCESS]: NoFields;
    [REQUEST_2FA_VERIFICATION_CODE_FAILURE]: Failure;
    [REQUEST_2FA_VERIFICATION_CHECK]: { email: string; code: string };
    [REQUEST_2FA_VERIFICATION_CHECK_SUCCESS]: NoFields;
    [REQUEST_2FA_VERIFICATION_CHECK_FAILURE]: Failure;
  }
}

export const login = (
  email: string,
  mobile?: string,
  password?: string,
  countryCode?: CountryCode,
) => action(LOGIN_REQUEST, { email, mobile, password, countryCode });

export const loginSuccess = (data: AccessTokenBody) => action(LOGIN_SUCCESS, { data });

/** `delta`: how long the consumer was idle, when the app signs out by itself. */
export const signOut = (delta?: number) => action(SIGN_OUT_REQUEST, { delta });

export const deviceLoginRequest = (context: DeviceLoginContext) =>
  action(DEVICE_LOGIN_REQUEST, { context });

export const deviceLoginSuccess = (token: AccessTokenBody) =>
  action(DEVICE_LOGIN_SUCCESS, { token });

export const deviceLoginFailure = (error?: unknown) => action(DEVICE_LOGIN_ERROR, { error });

export const newAccessTokenReceived = (token: AccessTokenBody, email?: string) =>
  action(NEW_ACCESS_TOKEN_RECEIVED, { token, email });

export const credentialReceived = (
  deviceCredential: string | null,
  token: AccessTokenBody | undefined,
  context: CredentialContext,
) => action(CREDENTIAL_RECEIVED, { deviceCredential, token, context });

export const setPinCode = (pinCode: string) => action(SET_PIN_CODE, { pinCode });

export const togglePinCode = (enabled: boolean) => action(PIN_CODE_TOGGLED, { enabled });

export const pinSetupCompleted = () => action(PIN_SETUP_COMPLETED);

export const pinCodeLogin = (pinCode: string) => action(PIN_CODE_LOGIN, { pinCode });

export const pinCodeFailure = () => action(PIN_CODE_LOGIN_FAILURE, {});

export const pinCodeHardFailure = () =>
  action(PIN_CODE_LOGIN_FAILURE, { errorMessage: t('auth.actions.PIN_CODE_LOGIN_FAILURE') });

export const requestVerificationCode = ({
  email,
  sendBy,
}: {
  email: string;
  sendBy: VerificationMethod;
}) => action(REQUEST_2FA_VERIFICATION_CODE, { email, sendBy });

export const request2FAVerificationCheck = ({ email, code }: { email: string; code: string }) =>
  action(REQUEST_2FA_VERIFICATION_CHECK, { email, code });

/** Counts as activity of a signed-in consumer. A guest has no session to keep, so that nothing reacts then. */
export const resetAuthInactiveTimeout = () =>
  action(getIsGuest(getStore().getState()) ? NO_ACTION : RESET_AUTH_INACTIVE_TIMEOUT);
