import type { CountryCode } from '#/core/constants/regions';
import { isValidDob } from '#/core/helpers/validators/dates';
import { isValidName, type NameField } from '#/core/helpers/validators/isValidName';
import { isValidNationalId } from '#/core/helpers/validators/isValidNationalId';
import { invalid } from '#/core/helpers/validators/verdicts';
import type { ValidationResult } from '#/features/comingIn/idCheck/types';
import type { ProfileField } from './useProfileErrors';

/** As typed; the date is "DD/MM/YYYY". */
export type ProfileValues = Record<ProfileField, string>;

export type ProfileChecks = Record<ProfileField, ValidationResult>;

const INITIAL_REFUSALS: Partial<Record<NameField, string>> = {
  givenNames: 'idCheck.validationErrors.invalidGivenNames',
  lastName: 'idCheck.validationErrors.invalidLastName',
};

/** Without the blanks, dots and hyphens that people write into it. */
export const toBareId = (text: string) => text.replace(/[\s.-]/g, '');

/** New Zealand takes no initial for a name. */
export const checkFinishedName = (field: NameField, name: string, country: CountryCode) => {
  const refusal = country === 'NZ' && name.length === 1 && INITIAL_REFUSALS[field];
  return refusal ? invalid(refusal) : isValidName(name, field);
};

const unspoken = ({ isValid }: ValidationResult) => ({ isValid });

/** No message shows before its field was touched. */
export const getFirstChecks = (values: ProfileValues, country: CountryCode): ProfileChecks => ({
  givenNames: unspoken(isValidName(values.givenNames)),
  otherGivenNames: unspoken(isValidName(values.otherGivenNames, 'otherGivenNames')),
  lastName: unspoken(isValidName(values.lastName)),
  dob: unspoken(isValidDob(values.dob)),
  nationalId: unspoken(isValidNationalId(country, values.nationalId, values.dob)),
});
