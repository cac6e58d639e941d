import { getPoBoxRestrictionEnabled } from '#/core/featureFlags/selectors';
import { isValidZipcode } from '#/core/helpers/validators/isValidZipcode';
import type { RootState } from '#/core/state/types';
import type { ConsumerAddress } from '#/features/account/consumer/types';
import { getAddressConfig } from '../addressConfig';
import { validatePOBoxPresence } from '../validatePOBoxPresence';

const ZIP_LENGTH = 5;

const isPoBox = (line?: string | null) => !validatePOBoxPresence(line ?? '').isValid;

/** Whether a typed home address may be confirmed. */
export const isAddressComplete = (rootState: RootState, address: ConsumerAddress) => {
  const { countryCode } = rootState.consumer;
  const { line1, line2, suburb, state, postcode } = address;
  if (!countryCode || !line1 || !suburb || !state || !postcode) return false;
  if (getPoBoxRestrictionEnabled(rootState) && [line1, line2].some(isPoBox)) return false;
  if (postcode.length === ZIP_LENGTH && !isValidZipcode(postcode, countryCode).isValid) {
    return false;
  }
  return postcode.length >= getAddressConfig(countryCode).minPostCodeLength;
};
