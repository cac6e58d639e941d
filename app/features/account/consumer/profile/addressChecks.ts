import { getErrorCode } from '#/core/errors/reportError';
import { usTerritory } from '#/core/helpers/validators/isValidZipcode';
import { call } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import {
  ADDRESS_CLIENT_SIDE_VALIDATION_SUCCESS,
  addressClientSideValidation,
} from '#/features/account/address/actions';
import { doAddressValidation } from '#/features/account/address/sagas';
import { getCountryCode } from '../selectors';
import type { ConsumerAddress } from '../types';

export const TERRITORY_ERROR = { key: 'postcode_invalid_US_territory' };

/** What is wrong with an address that fails stands in the `address` slice. */
export function* passesAddressValidation(address: ConsumerAddress): Saga<boolean> {
  const { type } = yield* call(doAddressValidation, addressClientSideValidation(address));
  return type === ADDRESS_CLIENT_SIDE_VALIDATION_SUCCESS;
}

const isUsTerritory = (state: RootState, { postcode }: ConsumerAddress) =>
  getCountryCode(state) === 'US' && usTerritory.test(postcode ?? '');

export const isRefusedAsTerritory = (state: RootState, address: ConsumerAddress, error: unknown) =>
  getErrorCode(error) === 'postcode_invalid' && isUsTerritory(state, address);
