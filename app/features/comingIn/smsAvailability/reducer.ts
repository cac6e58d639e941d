import type { AppAction } from '#/core/state/actions';
import { SMS_STATUS_FAILURE, SMS_STATUS_REQUEST, SMS_STATUS_SUCCESS } from './actions';

interface PaylaterPropertiesState {
  isFetching: boolean;
  errorKey: string | null;
  errorMessage: string | null;
  /** The service can send SMS messages at the moment. */
  smsEnabled: boolean;
}

const initialState: PaylaterPropertiesState = {
  isFetching: false,
  errorKey: null,
  errorMessage: null,
  smsEnabled: true,
};

export const paylaterProperties = (
  state: PaylaterPropertiesState | undefined = initialState,
  action: AppAction,
): PaylaterPropertiesState => {
  switch (action.type) {
    case SMS_STATUS_REQUEST:
      return { ...state, isFetching: true };
    case SMS_STATUS_SUCCESS:
      return { ...state, isFetching: false, smsEnabled: action.data.smsEnabled };
    case SMS_STATUS_FAILURE:
      return { ...state, isFetching: false };
    default:
      return state;
  }
};
