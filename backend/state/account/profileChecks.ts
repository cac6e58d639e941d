import { ApiError } from '../../errors';
import type { Address } from './addresses';

const NO_SUCH_POSTCODE = /^0+$/;

/** Refuses an address as the real service does; who types the postcode 0000 sees the message. */
export const checkAddress = ({ line1, suburb, postcode }: Address) => {
  if (!line1) throw new ApiError(422, 'invalid_object');
  if (/p\.?\s*o\.?\s*box/i.test(line1)) throw new ApiError(422, 'address_po_box_not_allowed');
  if (!suburb) throw new ApiError(422, 'address_suburb_required');
  if (!postcode || NO_SUCH_POSTCODE.test(postcode)) throw new ApiError(422, 'postcode_invalid');
};

const ageOf = (dob: string) => {
  const [year, month, day] = dob.split('-').map(Number);
  const now = new Date();
  const isBirthdayAhead = new Date(now.getFullYear(), month - 1, day) > now;
  return now.getFullYear() - year - Number(isBirthdayAhead);
};

export const checkAge = (dob = '') => {
  const age = ageOf(dob);
  if (Number.isNaN(age)) throw new ApiError(422, 'invalid_registration');
  if (age < 18) throw new ApiError(422, 'under_age');
  if (age > 110) throw new ApiError(422, 'over_age');
};
