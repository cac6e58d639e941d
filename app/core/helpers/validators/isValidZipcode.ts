import { t } from '#/core/i18n/I18n';
import type { ValidationResult } from '#/features/comingIn/idCheck/types';

export const usTerritory = /\b(00[6-9]\d{2})|(96799)|(969\d{2})/i;

/** Only the United States have a rule. */
export const isValidZipcode = (value: string, country?: string | null): ValidationResult => {
  if (country !== 'US') return { isValid: true };
  if (usTerritory.test(value)) {
    return {
      isValid: false,
      description: t(
        'consumer.reducer.consumer/UPDATE_CONSUMER_ADDRESS_FAILURE.postcode_invalid_US_territory',
      ),
    };
  }
  return {
    isValid: /^\d{5}$/.test(value),
    description: t('consumer.reducer.consumer/UPDATE_CONSUMER_ADDRESS_FAILURE.postcode_invalid_US'),
  };
};
