import { type CountryCode, NATIONAL_ID_COUNTRY_CODES } from '#/core/constants/regions';
import { getDobError } from '#/core/helpers/validators/dates';
import { isValidName } from '#/core/helpers/validators/isValidName';
import { isValidNationalId } from '#/core/helpers/validators/isValidNationalId';
import type { ProfileDetails } from './types';

const checkNames = ({ givenNames, otherGivenNames, surname }: ProfileDetails) => {
  if (!givenNames?.trim()) return 'no_given_names';
  if (!isValidName(givenNames).isValid) return 'invalid_given_names';
  if (otherGivenNames && !isValidName(otherGivenNames).isValid) return 'invalid_other_given_names';
  if (!surname?.trim()) return 'no_surname';
  return isValidName(surname).isValid ? undefined : 'invalid_surname';
};

const checkNationalId = ({ nationalId, dob, isUpdating }: ProfileDetails, country: CountryCode) => {
  if (!NATIONAL_ID_COUNTRY_CODES.includes(country)) return undefined;
  if (!nationalId) return isUpdating ? undefined : 'no_national_id';
  return isValidNationalId(country, nationalId, dob).isValid ? undefined : 'invalid_national_id';
};

/** The code of the first thing that is wrong with the details, if any is. */
export const checkRegisterError = (details: ProfileDetails, countryCode: CountryCode = 'AU') =>
  checkNames(details) ??
  (details.dob ? getDobError(details.dob) : 'no_dob') ??
  checkNationalId(details, countryCode);
