import { t } from '#/core/i18n/I18n';
import type { ValidationResult } from '#/features/comingIn/idCheck/types';

const LOCAL_PART = /[\w!#$%&'*+/=?^`{|}~-]+(?:\.[\w!#$%&'*+/=?^`{|}~-]+)*/;
const LABEL = /[a-z\d](?:[a-z\d-]*[a-z\d])?/;
const EMAIL = new RegExp(`${LOCAL_PART.source}@(?:${LABEL.source}\\.)+${LABEL.source}`, 'i');

/** No address is a valid one: whether it is needed is up to the form. */
export const isValidEmail = (email?: string | null): ValidationResult =>
  email
    ? {
        isValid: EMAIL.test(email),
        description: t('register.reducer.errors.REGISTER_ERROR.invalid_email'),
      }
    : { isValid: true };
