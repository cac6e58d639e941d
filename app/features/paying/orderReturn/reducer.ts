import { asApiError } from '#/core/errors/asApiError';
import type { AppAction } from '#/core/state/actions';
import {
  FINALISE_ORDER_RETURN_FAILURE,
  FINALISE_ORDER_RETURN_SUCCESS,
  RESET_ORDER_RETURN_REQUEST,
} from './actions';
import type { OrderReturnState } from './types';

const initialState: OrderReturnState = {
  updatedScheduleDueDate: null,
  returnNotifyNoUpdatePushDateReason: null,
  error: false,
  errorCode: null,
  errorMessage: null,
  finalised: false,
};

export const orderReturn = (
  state: OrderReturnState | undefined = initialState,
  action: AppAction,
): OrderReturnState => {
  switch (action.type) {
    case FINALISE_ORDER_RETURN_SUCCESS:
      return {
        ...state,
        updatedScheduleDueDate: action.data?.updatedScheduleDueDate || null,
        returnNotifyNoUpdatePushDateReason: action.data?.returnNotifyNoUpdatePushDateReason || null,
        finalised: true,
      };
    case FINALISE_ORDER_RETURN_FAILURE: {
      const { error: status, json } = asApiError(action.error);
      return {
        ...state,
        updatedScheduleDueDate: null,
        returnNotifyNoUpdatePushDateReason: null,
        error: true,
        errorCode: status,
        errorMessage: json?.message,
      };
    }
    case RESET_ORDER_RETURN_REQUEST:
      return initialState;
    default:
      return state;
  }
};
