import type { AppAction } from '#/core/state/actions';
import {
  ADDRESS_CLIENT_SIDE_VALIDATION_FAILURE,
  ADDRESS_CLIENT_SIDE_VALIDATION_SUCCESS,
  RESET_CLIENT_SIDE_ADDRESS_VALIDATION,
} from './actions';
import type { AddressValidationState } from './types';

const initialState: AddressValidationState = { errorKey: null, errorMessage: null };

export const address = (
  state: AddressValidationState | undefined = initialState,
  action: AppAction,
): AddressValidationState => {
  switch (action.type) {
    case ADDRESS_CLIENT_SIDE_VALIDATION_FAILURE:
      return { errorKey: action.errorKey, errorMessage: action.errorMessage };
    case ADDRESS_CLIENT_SIDE_VALIDATION_SUCCESS:
    case RESET_CLIENT_SIDE_ADDRESS_VALIDATION:
      return initialState;
    default:
      return state;
  }
};
