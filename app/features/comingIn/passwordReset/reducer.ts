import { makeGetActionError } from '#/core/errors/errorMessages';
import type { AppAction } from '#/core/state/actions';
import { SET_REGION_DATA } from '#/features/account/consumer/actions';
import { NEW_ACCESS_TOKEN_RECEIVED, NO_STORED_CREDENTIAL } from '#/features/comingIn/auth/actions';
import * as actions from './actions';
import { getChallenges } from './getChallenges';
import type { PasswordResetState } from './types';

const initialState: PasswordResetState = {
  isFetching: false,
  isPosting: false,
  countryCode: null,
  mobile: '',
  shouldDisableEmailVerification: false,
  resetEmail: '',
  resetToken: '',
  twoFactorChallengeAnswers: {},
  errorKey: '',
  errorMessage: '',
};

const NO_ERROR = { errorKey: undefined, errorMessage: undefined };

const getActionError = makeGetActionError('passwordReset.reducer');

const errorOf = (state: PasswordResetState, action: AppAction) =>
  getActionError(action, state.countryCode ?? undefined);

export const passwordReset = (
  state: PasswordResetState | undefined = initialState,
  action: AppAction,
): PasswordResetState => {
  switch (action.type) {
    case actions.EMAIL_INFORMATION_REQUEST:
      return { ...state, isFetching: true, shouldDisableEmailVerification: false, ...NO_ERROR };
    case actions.EMAIL_INFORMATION_SUCCESS:
      return {
        ...state,
        isFetching: false,
        mobile: action.data.mobile ?? '',
        shouldDisableEmailVerification: action.data.shouldDisableEmailVerification ?? false,
      };
    case actions.EMAIL_INFORMATION_FAILURE:
      return { ...state, isFetching: false, ...errorOf(state, action) };

    case actions.REQUEST_RESET_PASSWORD_REQUEST:
    case actions.REQUEST_RESET_PASSWORD_TOKEN_CHECK_REQUEST:
    case actions.RESET_PASSWORD_REQUEST:
    case actions.EMAIL_RECOVERY_PASSWORD_RESET_REQUEST:
      return { ...state, isPosting: true, ...NO_ERROR };
    case actions.REQUEST_RESET_PASSWORD_SUCCESS:
      return { ...state, isPosting: false, resetEmail: action.resetEmail };
    case actions.REQUEST_RESET_PASSWORD_TOKEN_CHECK_SUCCESS:
      return {
        ...state,
        isPosting: false,
        resetEmail: action.resetEmail,
        resetToken: action.resetToken,
      };
    case actions.RESET_PASSWORD_SUCCESS:
    case actions.EMAIL_RECOVERY_CHALLENGE_CHECK_SUCCESS:
    case actions.EMAIL_RECOVERY_PASSWORD_RESET_SUCCESS:
      return { ...state, isPosting: false };
    case actions.REQUEST_RESET_PASSWORD_FAILURE:
    case actions.REQUEST_RESET_PASSWORD_TOKEN_CHECK_FAILURE:
    case actions.RESET_PASSWORD_FAILURE:
      return { ...state, isPosting: false, error: action.error, ...errorOf(state, action) };
    case actions.EMAIL_RECOVERY_CHALLENGE_CHECK_FAILURE:
    case actions.EMAIL_RECOVERY_PASSWORD_RESET_FAILURE:
      return { ...state, isPosting: false, ...errorOf(state, action) };

    case actions.START_EMAIL_RECOVERY_FLOW:
      return {
        ...state,
        isPosting: false,
        isFetching: false,
        ...getChallenges(action.challenges),
        ...NO_ERROR,
      };
    case actions.EMAIL_RECOVERY_CHALLENGE_CHECK_REQUEST:
      return {
        ...state,
        isPosting: true,
        resetToken: action.code,
        twoFactorChallengeAnswers: action.twoFactorChallenges,
        ...NO_ERROR,
      };
    // A log-in ends what was on its way.
    case NEW_ACCESS_TOKEN_RECEIVED:
    case NO_STORED_CREDENTIAL:
      return { ...state, isFetching: false, isPosting: false };
    case SET_REGION_DATA:
      return { ...state, countryCode: action.countryCode ?? 'AU' };
    default:
      return state;
  }
};
