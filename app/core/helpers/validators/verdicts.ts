/*
 * Builds the results that validators return: one shared value for valid input, and failures whose
 * description is looked up by text id.
 */
import { t } from '#/core/i18n/I18n';
import type { ValidationResult } from '#/features/comingIn/idCheck/types';

/**
 * The same object goes to each caller that uses it, so nobody may write to it.
 */
export const VALID: ValidationResult = { isValid: true, description: '' };

/**
 * The text is looked up at the call, so it keeps the locale of that moment and doesn't follow a
 * later change.
 */
export const invalid = (textId: string): ValidationResult => ({
  isValid: false,
  description: t(textId),
});
