import { getPoBoxRestrictionEnabled } from '#/core/featureFlags/selectors';
import { isValidZipcode } from '#/core/helpers/validators/isValidZipcode';
import type { Action } from '#/core/state/actions';
import { put, select, takeLatest } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import {
  ADDRESS_CLIENT_SIDE_VALIDATION_REQUEST,
  addressValidationFailure,
  addressValidationSuccess,
} from './actions';
import type { AddressToValidate } from './types';
import { validatePOBoxPresence } from './validatePOBoxPresence';

/** Empty fields pass: the back-end reports them. */
const getVerdict = (state: RootState, address: AddressToValidate) => {
  if (getPoBoxRestrictionEnabled(state) && !address.forShipping) {
    for (const line of ['line1', 'line2'] as const) {
      const { isValid, description = '' } = validatePOBoxPresence(address[line] ?? '');
      if (!isValid) return addressValidationFailure(line, description);
    }
  }
  if (address.postcode) {
    const { isValid, description = '' } = isValidZipcode(
      address.postcode,
      state.consumer.countryCode,
    );
    if (!isValid) return addressValidationFailure('postcode', description);
  }
  return addressValidationSuccess();
};

/** Gives the action that it put, for the flows that check an address before they send it. */
export function* doAddressValidation({
  address,
}: Action<typeof ADDRESS_CLIENT_SIDE_VALIDATION_REQUEST>): Saga<ReturnType<typeof getVerdict>> {
  const verdict = yield* select(getVerdict, address);
  yield* put(verdict);
  return verdict;
}

export function* addressRoot(): Saga {
  yield* takeLatest(ADDRESS_CLIENT_SIDE_VALIDATION_REQUEST, doAddressValidation);
}
