import { CLEAR_ERROR } from '#/core/errors/actions';
import { makeGetActionError } from '#/core/errors/errorMessages';
import { t } from '#/core/i18n/I18n';
import type { AppAction } from '#/core/state/actions';
import { NEW_ACCESS_TOKEN_RECEIVED, NO_STORED_CREDENTIAL } from '#/features/comingIn/auth/actions';
import * as actions from './actions';
import { ACCOUNT_STEP } from './steps';
import type { RegisterSlice } from './types';

const FIVE_HOURS = 5 * 3_600_000;
const NO_ERROR = { errorKey: undefined, errorMessage: undefined };

const getError = makeGetActionError('register.reducer.errors');

/** A sign-up is given up without a sign-out, and the next may be somebody else's. */
const NO_PERSON = {
  givenNames: undefined,
  otherGivenNames: undefined,
  surname: undefined,
  dob: new Date(Date.now() - FIVE_HOURS).toDateString(),
  nationalId: undefined,
  isSubscribed: false,
};

export const initialState: RegisterSlice = {
  ...NO_PERSON,
  isFetching: false,
  isPosting: false,
  crpEnabled: false,
  registrationStep: ACCOUNT_STEP,
};

export const register = (
  state: RegisterSlice | undefined = initialState,
  action: AppAction,
): RegisterSlice => {
  switch (action.type) {
    case actions.REGISTER_NEXT_STEP:
      return { ...state, registrationStep: action.nextStep };
    case actions.RESET_STEP:
      return { ...state, ...NO_PERSON, registrationStep: ACCOUNT_STEP };
    case actions.USER_MOBILE_SET:
      return { ...state, mobile: action.mobile };
    case actions.CLEAR_REGISTER_MOBILE:
      return { ...state, mobile: undefined };

    case actions.REGISTER_REQUEST:
      return { ...state, isFetching: true, errorMessage: undefined };
    case actions.REGISTER_SUCCESS: {
      const { mobile, registrationId } = action;
      return {
        ...state,
        ...NO_PERSON,
        isFetching: false,
        mobile,
        registrationId,
        successNotice: undefined,
      };
    }
    case actions.REGISTER_IN_PROGRESS:
      return { ...state, isFetching: false, registrationId: action.registrationId };
    case actions.REGISTER_ERROR:
    case actions.VERIFY_ERROR:
      return { ...state, isFetching: false, ...getError(action) };

    case actions.VERIFY_REQUEST:
      return { ...state, isFetching: true, ...NO_ERROR };
    case actions.VERIFY_SUCCESS:
      return { ...state, isFetching: false, registrationId: undefined, errorMessage: undefined };
    case actions.RESEND_VERIFY_REQUEST:
      return { ...state, isPosting: true, successNotice: undefined, ...NO_ERROR };
    case actions.RESEND_VERIFY_SUCCESS:
      return {
        ...state,
        isPosting: false,
        successNotice: t('register.reducer.RESEND_VERIFY_SUCCESS.successNotice'),
        ...NO_ERROR,
      };
    // A log-in ends what was on its way.
    case NEW_ACCESS_TOKEN_RECEIVED:
    case NO_STORED_CREDENTIAL:
      return { ...state, isFetching: false, isPosting: false };
    case actions.RESEND_VERIFY_FAILURE:
      return { ...state, isPosting: false, ...getError(action) };

    case actions.REGISTER_STEP_1_SUCCESS: {
      const { givenNames, surname, dob, otherGivenNames, nationalId } = action;
      return { ...state, givenNames, surname, dob, otherGivenNames, nationalId, ...NO_ERROR };
    }
    case actions.REGISTER_STEP_1_FAILURE:
      return { ...state, ...getError(action) };

    case actions.SUBSCRIPTION_REQUEST:
      return { ...state, isSubscribed: action.isSubscribed };
    case actions.SUBSCRIPTION_SUCCESS:
      // The opt-in goes out beside the details, and takes back no refusal of theirs.
      return state;
    case actions.SUBSCRIPTION_FAILURE:
      return {
        ...state,
        // The form may come back, and nobody finds a box ticked that they left empty.
        isSubscribed: false,
        ...(state.errorMessage ? {} : getError(action)),
      };

    case actions.REGISTER_STEP_1_REQUEST:
    case actions.VERIFY_REQUIRED:
    case CLEAR_ERROR:
      return { ...state, ...NO_ERROR };
    default:
      return state;
  }
};
