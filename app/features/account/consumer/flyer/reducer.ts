import { CLEAR_ERROR } from '#/core/errors/actions';
import { asApiError } from '#/core/errors/asApiError';
import type { AppAction } from '#/core/state/actions';
import { reducerOf } from '#/core/state/reducerOf';
import { FETCH_CONSUMER_SUCCESS } from '../actions';
import * as actions from './actions';
import type { FlyerState, LinkedAccountsState } from './types';

const NO_ERROR = { errorKey: null, errorMessage: null };

const initialState: LinkedAccountsState = {
  qantasFrequentFlyer: {
    isPosting: false,
    ...NO_ERROR,
    memberId: null,
    surname: null,
    linkedAt: null,
  },
};

const getFlyerChanges = (action: AppAction): Partial<FlyerState> | undefined => {
  switch (action.type) {
    case FETCH_CONSUMER_SUCCESS: {
      const flyer = action.data.qantasFrequentFlyer;
      return { memberId: flyer?.memberId, surname: flyer?.surname, linkedAt: flyer?.linkedAt };
    }
    case actions.ADD_FLYER_DETAILS_REQUEST:
    case actions.REMOVE_FLYER_DETAILS_REQUEST:
      return { isPosting: true, ...NO_ERROR };
    case actions.ADD_FLYER_DETAILS_SUCCESS:
      return { isPosting: false, memberId: action.data?.memberId, surname: action.data?.surname };
    case actions.REMOVE_FLYER_DETAILS_SUCCESS:
      return { isPosting: false, memberId: null, surname: null };
    case actions.ADD_FLYER_DETAILS_FAILURE:
    case actions.REMOVE_FLYER_DETAILS_FAILURE: {
      const { json } = asApiError(action.error);
      return {
        isPosting: false,
        errorKey: json?.errorCode?.toString(),
        errorMessage: json?.message,
      };
    }
    case CLEAR_ERROR:
      return NO_ERROR;
    default:
      return undefined;
  }
};

export const linkedAccountsReducer = reducerOf(initialState, (state, action) => {
  const changes = getFlyerChanges(action);
  return changes && { qantasFrequentFlyer: { ...state.qantasFrequentFlyer, ...changes } };
});
