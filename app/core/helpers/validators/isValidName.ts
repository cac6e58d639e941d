import { t } from '#/core/i18n/I18n';
import type { ValidationResult } from '#/features/comingIn/idCheck/types';

export type NameField = 'givenNames' | 'otherGivenNames' | 'lastName';

const NAME = /^[A-Za-z\u00c0-\u017f][A-Za-z\u00c0-\u017f' -]*$/;
const RESERVED = ['user', 'registered'];

const EMPTY_TEXTS = {
  givenNames: 'register.reducer.errors.REGISTER_STEP_1_FAILURE.no_given_names',
  lastName: 'register.reducer.errors.REGISTER_STEP_1_FAILURE.no_surname',
};

const INVALID_TEXTS = {
  givenNames: 'register.reducer.errors.REGISTER_STEP_1_FAILURE.invalid_given_names',
  otherGivenNames: 'register.reducer.errors.REGISTER_STEP_1_FAILURE.invalid_other_given_names',
  lastName: 'register.reducer.errors.REGISTER_STEP_1_FAILURE.invalid_surname',
};

export const isValidName = (value?: string | null, field?: NameField): ValidationResult => {
  if (value) {
    return {
      isValid: NAME.test(value) && !RESERVED.includes(value.toLowerCase()),
      description: field && t(INVALID_TEXTS[field]),
    };
  }
  if (field === 'otherGivenNames') return { isValid: true };
  return { isValid: false, description: field && t(EMPTY_TEXTS[field]) };
};
