import { fieldErrors } from '#/core/errors/errorMessages';
import { useAppSelector } from '#/core/state/hooks';
import { getErrorKey, getErrorMessage } from '../selectors';

export type ProfileField = 'givenNames' | 'otherGivenNames' | 'lastName' | 'dob' | 'nationalId';

const FIELDS_BY_ERROR: Record<string, ProfileField> = {
  no_given_names: 'givenNames',
  invalid_given_names: 'givenNames',
  invalid_other_given_names: 'otherGivenNames',
  no_surname: 'lastName',
  invalid_surname: 'lastName',
  no_dob: 'dob',
  invalid_date: 'dob',
  under_age: 'dob',
  over_age: 'dob',
  no_national_id: 'nationalId',
  invalid_national_id: 'nationalId',
};

/** Why the details were refused, by field, or under `defaultError`. */
export const useProfileErrors = (): Partial<Record<ProfileField | 'defaultError', string>> => {
  const key = useAppSelector(getErrorKey);
  const message = useAppSelector(getErrorMessage);
  return message ? fieldErrors(FIELDS_BY_ERROR, key ?? '', message) : {};
};
