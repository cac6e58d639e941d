import { makeGetActionError } from '#/core/errors/errorMessages';
import type { AppAction } from '#/core/state/actions';
import { scanAndConvertFields } from '#/core/state/stateFromResponse';
import {
  CLEAR_CREDIT_LIMIT_FAILURE,
  GET_CREDIT_LIMIT_FAILURE,
  GET_CREDIT_LIMIT_REQUEST,
  GET_CREDIT_LIMIT_SUCCESS,
  SET_CREDIT_LIMIT_AMOUNT,
} from './actions';
import type { CreditLimitState } from './types';

const initialState: CreditLimitState = {
  isFetching: false,
  errorKey: null,
  errorMessage: null,
  limit: null,
  repaymentContract: null,
};

const NO_ERROR = { errorKey: null, errorMessage: null };

const getActionError = makeGetActionError('creditLimit.reducer');

export const creditLimitsReducer = (
  state: CreditLimitState | undefined = initialState,
  action: AppAction,
): CreditLimitState => {
  switch (action.type) {
    case GET_CREDIT_LIMIT_REQUEST:
      return { ...state, isFetching: true, ...NO_ERROR };
    case GET_CREDIT_LIMIT_SUCCESS: {
      const { creditLimit: limit, repaymentContract } = scanAndConvertFields(action.data);
      return {
        ...state,
        isFetching: false,
        limit: { amount: limit.amount, currency: limit.currency },
        repaymentContract,
      };
    }
    case GET_CREDIT_LIMIT_FAILURE:
      return { ...state, isFetching: false, ...getActionError(action) };
    case CLEAR_CREDIT_LIMIT_FAILURE:
      return { ...state, ...NO_ERROR };
    case SET_CREDIT_LIMIT_AMOUNT:
      return { ...state, limit: state.limit && { ...state.limit, amount: action.amount } };
    default:
      return state;
  }
};
