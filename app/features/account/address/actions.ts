import { action, type NoFields } from '#/core/state/actions';
import type { AddressToValidate, AddressValidationState } from './types';

export const ADDRESS_CLIENT_SIDE_VALIDATION_REQUEST = 'ADDRESS_CLIENT_SIDE_VALIDATION_REQUEST';
export const ADDRESS_CLIENT_SIDE_VALIDATION_SUCCESS = 'ADDRESS_CLIENT_SIDE_VALIDATION_SUCCESS';
export const ADDRESS_CLIENT_SIDE_VALIDATION_FAILURE = 'ADDRESS_CLIENT_SIDE_VALIDATION_FAILURE';
export const RESET_CLIENT_SIDE_ADDRESS_VALIDATION = 'RESET_CLIENT_SIDE_ADDRESS_VALIDATION';

type Field = NonNullable<AddressValidationState['errorKey']>;

declare module '#/core/state/actions' {
  interface ActionFields {
    [ADDRESS_CLIENT_SIDE_VALIDATION_REQUEST]: { address: AddressToValidate };
    [ADDRESS_CLIENT_SIDE_VALIDATION_SUCCESS]: NoFields;
    [ADDRESS_CLIENT_SIDE_VALIDATION_FAILURE]: { errorKey: Field; errorMessage: string };
    [RESET_CLIENT_SIDE_ADDRESS_VALIDATION]: NoFields;
  }
}

export const addressClientSideValidation = (address: AddressToValidate) =>
  action(ADDRESS_CLIENT_SIDE_VALIDATION_REQUEST, { address });

export const addressValidationSuccess = () => action(ADDRESS_CLIENT_SIDE_VALIDATION_SUCCESS);

export const addressValidationFailure = (errorKey: Field, errorMessage: string) =>
  action(ADDRESS_CLIENT_SIDE_VALIDATION_FAILURE, { errorKey, errorMessage });

export const resetAddressErrors = () => action(RESET_CLIENT_SIDE_ADDRESS_VALIDATION);
