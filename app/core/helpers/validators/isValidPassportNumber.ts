import { t } from '#/core/i18n/I18n';
import type { ValidationResult } from '#/features/comingIn/idCheck/types';

const getRule = (country: string): [pattern: RegExp, textId: string] => {
  if (country === 'AU') {
    return [/^[a-z]{1,2}\d{7}$/i, 'helper.validationHelper.validationDescription.AUPassport'];
  }
  if (country === 'NZ') {
    return [/^[a-z][a-z\d]\d{6}$/i, 'helper.validationHelper.validationDescription.NZPassport'];
  }
  return [/^[a-z\d]{1,14}$/i, 'helper.validationHelper.validationDescription.foreignPassport'];
};

/** `country` is the one that issued the passport. */
export const isValidPassportNumber = (value: string, country?: string | null): ValidationResult => {
  if (!country) return { isValid: false, description: '' };
  const [pattern, textId] = getRule(country);
  return { isValid: pattern.test(value), description: t(textId) };
};
