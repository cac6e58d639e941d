import { ApiError } from '../errors';
import type { Address } from './addresses';
import { dateFromNow } from './dates';

const YEAR = 365.25;
const NO_SUCH_POSTCODE = /^0+$/;

/** Refuses an address as the real service does; who types the postcode 0000 sees the message. */
export const checkAddress = ({ line1, suburb, postcode }: Address) => {
  if (!line1) throw new ApiError(422, 'invalid_object');
  if (/p\.?\s*o\.?\s*box/i.test(line1)) throw new ApiError(422, 'address_po_box_not_allowed');
  if (!suburb) throw new ApiError(422, 'address_suburb_required');
  if (!postcode || NO_SUCH_POSTCODE.test(postcode)) throw new ApiError(422, 'postcode_invalid');
};

export const checkAge = (dob: string) => {
  if (dob > dateFromNow(-18 * YEAR)) throw new ApiError(422, 'under_age');
  if (dob < dateFromNow(-110 * YEAR)) throw new ApiError(422, 'over_age');
};
