import type { AppAction } from '#/core/state/actions';
import {
  GET_ALIGN_PAY_DAY,
  GET_ALIGN_PAY_DAY_FAILURE,
  GET_ALIGN_PAY_DAY_SUCCESS,
  SET_ALIGN_PAY_DAY,
  SET_ALIGN_PAY_DAY_FAILURE,
  SET_ALIGN_PAY_DAY_SUCCESS,
  SET_ENTRYPOINT_ITERABLE,
} from './actions';
import { days } from './constants';
import type { AlignPayDayState } from './types';

const defaultState: AlignPayDayState = {
  get: { data: { isEligible: false, preferredPaymentDay: days.monday }, error: null },
  set: { error: null },
  loading: false,
  isEntryPointIterable: false,
};

export const alignPayDayReducer = (
  state: AlignPayDayState | undefined = defaultState,
  action: AppAction,
): AlignPayDayState => {
  switch (action.type) {
    case SET_ENTRYPOINT_ITERABLE:
      return { ...state, isEntryPointIterable: action.data };
    case GET_ALIGN_PAY_DAY:
    case SET_ALIGN_PAY_DAY:
      return { ...state, loading: true };
    case GET_ALIGN_PAY_DAY_SUCCESS:
      return { ...state, loading: false, get: { ...state.get, data: action.data } };
    case GET_ALIGN_PAY_DAY_FAILURE:
      return { ...state, loading: false, get: { ...state.get, error: action.error } };
    case SET_ALIGN_PAY_DAY_SUCCESS:
      return { ...state, loading: false };
    case SET_ALIGN_PAY_DAY_FAILURE:
      return { ...state, loading: false, set: { error: action.error } };
    default:
      return state;
  }
};
