import { t } from '#/core/i18n/I18n';
import type { ValidationResult } from '#/features/comingIn/idCheck/types';
import { numeric } from './numeric';

export const isValidPhoneNumber = (mobile: string): ValidationResult => ({
  isValid: numeric.test(mobile),
  description: t('register.reducer.errors.REGISTER_ERROR.invalid_phone_number'),
});
