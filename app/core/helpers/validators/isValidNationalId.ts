import type { ValidationResult } from '#/features/comingIn/idCheck/types';
import { isValidESNationalId } from './isValidESNationalId';
import { isValidITNationalId } from './isValidITNationalId';
import { invalid, VALID } from './verdicts';

type Text = string | null | undefined;

/** Only Spain and Italy ask for one. */
export const isValidNationalId = (country: Text, id: Text, dob?: Text): ValidationResult => {
  if (country !== 'ES' && country !== 'IT') return VALID;
  if (country === 'IT' && !dob) {
    return invalid('register.reducer.errors.REGISTER_STEP_1_FAILURE.no_dob');
  }
  if (!id) return invalid('register.reducer.errors.REGISTER_STEP_1_FAILURE.no_national_id');
  return country === 'ES' ? isValidESNationalId(id) : isValidITNationalId(id, dob ?? '');
};
