import { settings } from '#/core/config/settings';
import { DEFAULT_COUNTRY_CODES_BY_REGION, type CountryCode } from '#/core/constants/regions';
import { asApiError } from '#/core/errors/asApiError';
import { type ActionError, HELP_SITE_BY_COUNTRY_CODE } from '#/core/errors/errorMessages';
import { t } from '#/core/i18n/I18n';
import type { Failure } from '#/core/state/actions';

const DEFAULT_KEY = 'defaultError';

/** What a failed action shows the consumer. The back end's code counts before the error's own key. */
export const getAuthError = (
  { type, error }: Failure & { type: string },
  countryCode?: CountryCode | null,
): ActionError => {
  const ownKey = (error as { key?: string } | undefined)?.key;
  const errorKey = String(asApiError(error).json?.errorCode || ownKey || DEFAULT_KEY);
  const country = countryCode ?? DEFAULT_COUNTRY_CODES_BY_REGION[settings.defaultRegion];
  return {
    errorKey,
    errorMessage: t(`auth.reducer.${type}.${errorKey}`, {
      appName: settings.appName,
      helpSite: HELP_SITE_BY_COUNTRY_CODE[country],
      defaultValue: t('auth.reducer.defaultError'),
    }),
  };
};
