import { dayjs } from '#/core/i18n/dayjs';
import type { ValidationResult } from '#/features/comingIn/idCheck/types';
import { invalid, VALID } from './verdicts';

const MINIMUM_AGE = 18;
const MAXIMUM_AGE = 110;

/** The start of the day that "DD/MM/YYYY" names; null for any other form and for a day that doesn't exist. */
export const parseTypedDate = (text?: string | null) => {
  const date = dayjs(text ?? '', 'DD/MM/YYYY', true);
  return date.isValid() ? date : null;
};

export const getDobError = (text: string) => {
  const dob = parseTypedDate(text);
  if (!dob) return 'invalid_date';
  const age = dayjs().diff(dob, 'year');
  if (age < MINIMUM_AGE) return 'under_age';
  return age > MAXIMUM_AGE ? 'over_age' : undefined;
};

const DOB_TEXTS = {
  invalid_date: 'helper.validationHelper.validDate',
  under_age: 'helper.validationHelper.validAgeMin',
  over_age: 'helper.validationHelper.validAgeMax',
};

export const isValidDob = (value: string): ValidationResult => {
  const error = getDobError(value);
  return error ? invalid(DOB_TEXTS[error]) : VALID;
};

/** Today counts as past. */
export const isValidExpiryDate = (value: string): ValidationResult => {
  const date = parseTypedDate(value);
  if (!date) return invalid('helper.validationHelper.validDate');
  return date.isBefore(dayjs()) ? invalid('helper.validationHelper.validExpiryDate') : VALID;
};
