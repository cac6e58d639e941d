import type { AppAction } from '#/core/state/actions';
import { SET_REGION_DATA } from '#/features/account/consumer/actions';
import { POST_AUTH_FAILED, POST_AUTH_FINISHED } from '#/features/comingIn/launch/actions';
import { REGISTER_IN_PROGRESS, REGISTER_SUCCESS } from '#/features/comingIn/register/actions';
import {
  CLEAR_AUTH_ERROR,
  DEVICE_LOGIN_ERROR,
  DEVICE_LOGIN_SUCCESS,
  DO_POST_EMAIL_LOGIN_FLOW,
  LOGIN_ERROR,
  LOGIN_REQUEST,
  NEW_ACCESS_TOKEN_RECEIVED,
  NO_STORED_CREDENTIAL,
  PIN_CODE_LOGIN_FAILURE,
  PIN_CODE_SET,
  REQUEST_2FA_VERIFICATION_CHECK,
  REQUEST_2FA_VERIFICATION_CHECK_FAILURE,
  REQUEST_2FA_VERIFICATION_CHECK_SUCCESS,
  REQUEST_2FA_VERIFICATION_CODE,
  REQUEST_2FA_VERIFICATION_CODE_FAILURE,
  REQUEST_2FA_VERIFICATION_CODE_SUCCESS,
  SEND_RESET_LINK_SUCCESS,
  SIGN_OUT_FAILURE,
  SIGN_OUT_REQUEST,
  SIGN_OUT_SUCCESS,
  START_2FA_FLOW,
  UPDATE_2FA_EMAIL_AVAILABILITY,
  USER_EMAIL_SET,
} from './actions';
import { getAuthError } from './getAuthError';
import type { AccessToken, AccessTokenBody, AuthState } from './types';

const initialState: AuthState = {
  isFetching: true,
  isPosting: false,
  token: null,
  isAuthenticated: false,
  pinCodeEnabledFor: null,
  userEmail: null,
  errorMessage: null,
  errorKey: null,
  deviceLoginFailed: false,
  countryCode: null,
  is2FAEmailAvailable: true,
};

const withExpiryDate = (token: AccessTokenBody): AccessToken => ({
  ...token,
  expiryDate: new Date(Date.now() + (token.expiresInSeconds || 0) * 1000),
});

export const auth = (state: AuthState | undefined = initialState, action: AppAction): AuthState => {
  switch (action.type) {
    case LOGIN_REQUEST:
      return {
        ...state,
        errorMessage: null,
        errorKey: null,
        isFetching: true,
        deviceLoginFailed: false,
      };
    case LOGIN_ERROR:
      return { ...state, isFetching: false, ...getAuthError(action, state.countryCode) };
    case CLEAR_AUTH_ERROR:
    case START_2FA_FLOW:
      return {
        ...state,
        errorMessage: undefined,
        errorKey: undefined,
        isPosting: false,
        isFetching: false,
        isResetLinkSent: false,
      };
    case SIGN_OUT_REQUEST:
      return { ...state, isFetching: true, errorMessage: null, errorKey: null };
    case SIGN_OUT_SUCCESS:
    case NO_STORED_CREDENTIAL:
      return { ...state, token: null, isAuthenticated: false, isFetching: false, isPosting: false };
    case SIGN_OUT_FAILURE:
    case PIN_CODE_LOGIN_FAILURE:
      return { ...state, isFetching: false };
    case SEND_RESET_LINK_SUCCESS:
      return { ...state, isResetLinkSent: true };
    case DEVICE_LOGIN_SUCCESS:
    case NEW_ACCESS_TOKEN_RECEIVED:
      return {
        ...state,
        token: withExpiryDate(action.token),
        isAuthenticated: true,
        isFetching: false,
        isPosting: false,
        deviceLoginFailed: false,
      };
    case DEVICE_LOGIN_ERROR:
      return { ...state, isFetching: false, deviceLoginFailed: true };
    // The form offers it again where the account doesn't load.
    case DO_POST_EMAIL_LOGIN_FLOW:
      return { ...state, userEmail: action.email || state.userEmail };
    case USER_EMAIL_SET:
      return { ...state, userEmail: action.userEmail };
    case PIN_CODE_SET:
      return { ...state, pinCodeEnabledFor: action.pinCodeEnabledFor };
    case UPDATE_2FA_EMAIL_AVAILABILITY:
      return { ...state, is2FAEmailAvailable: action.is2FAEmailAvailable };
    case REQUEST_2FA_VERIFICATION_CODE:
    case REQUEST_2FA_VERIFICATION_CHECK:
      return { ...state, errorMessage: undefined, errorKey: undefined, isPosting: true };
    case REQUEST_2FA_VERIFICATION_CODE_SUCCESS:
    case REQUEST_2FA_VERIFICATION_CHECK_SUCCESS:
      return { ...state, isPosting: false };
    case REQUEST_2FA_VERIFICATION_CODE_FAILURE:
    case REQUEST_2FA_VERIFICATION_CHECK_FAILURE:
      return { ...state, isPosting: false, ...getAuthError(action) };
    case REGISTER_SUCCESS:
    case REGISTER_IN_PROGRESS:
      return {
        ...state,
        // Of an account that was left at its profile: nobody is signed in until the new one's code is confirmed.
        token: null,
        isAuthenticated: false,
        registrationId: action.registrationId,
        isFetching: false,
      };
    case POST_AUTH_FINISHED:
      return { ...state, isFetching: false, isAuthenticated: true };
    case POST_AUTH_FAILED:
      return { ...state, isFetching: false, errorMessage: action.errorMessage };
    case SET_REGION_DATA:
      return { ...state, countryCode: action.countryCode };
    default:
      return state;
  }
};
