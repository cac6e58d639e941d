import { LOGIN_METHODS } from '#/core/constants/login';
import { t } from '#/core/i18n/I18n';
import type { AppAction } from '#/core/state/actions';
import { CREATE_PROFILE_SUCCESS } from '#/features/account/consumer/actions';
import {
  DEVICE_LOGIN_ERROR,
  DEVICE_LOGIN_SUCCESS,
  LOGIN_ERROR,
  LOGIN_REQUEST,
  LOGIN_SUCCESS,
  NO_STORED_CREDENTIAL,
  PIN_CODE_LOGIN_FAILURE,
  PIN_CODE_LOGIN_SUCCESS,
  RESET_AUTH_ERROR,
} from '#/features/comingIn/auth/actions';
import {
  CLEAR_LAUNCH_NOTIFICATION,
  ITERABLE_INIT,
  LAUNCH_WITH_NOTIFICATION,
  PRELOAD_FAILURE,
  PRELOAD_REQUEST,
  PRELOAD_SUCCESS,
} from './actions';
import type { LaunchState } from './types';

const initialState: LaunchState = {
  isFetching: false,
  errorMessage: null,
  loginMethod: null,
  launchNotification: null,
  iterableInitUrl: null,
};

export const launch = (
  state: LaunchState | undefined = initialState,
  action: AppAction,
): LaunchState => {
  switch (action.type) {
    case PRELOAD_REQUEST:
      return { ...state, isFetching: true };
    case PRELOAD_SUCCESS:
    case PRELOAD_FAILURE:
    case NO_STORED_CREDENTIAL:
      return { ...state, isFetching: false };
    case LOGIN_SUCCESS:
      return { ...state, loginMethod: LOGIN_METHODS.email };
    case PIN_CODE_LOGIN_SUCCESS:
      return { ...state, isFetching: false, errorMessage: null, loginMethod: LOGIN_METHODS.pin };
    case PIN_CODE_LOGIN_FAILURE:
      return { ...state, isFetching: false, errorMessage: action.errorMessage ?? null };
    case LOGIN_REQUEST:
    case RESET_AUTH_ERROR:
    case CREATE_PROFILE_SUCCESS:
    // Who has logged in since the failure isn't told of it at the next sign-out.
    case DEVICE_LOGIN_SUCCESS:
      return { ...state, errorMessage: null };
    case LOGIN_ERROR:
    case DEVICE_LOGIN_ERROR:
      return { ...state, errorMessage: t('launch.defaultError') };
    case LAUNCH_WITH_NOTIFICATION:
      return { ...state, launchNotification: action.notificationData };
    case CLEAR_LAUNCH_NOTIFICATION:
      return { ...state, launchNotification: null };
    case ITERABLE_INIT:
      return { ...state, iterableInitUrl: action.url };
    default:
      return state;
  }
};
