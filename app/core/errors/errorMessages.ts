import { settings } from '#/core/config/settings';
import { type CountryCode, DEFAULT_COUNTRY_CODES_BY_REGION } from '#/core/constants/regions';
import { t } from '#/core/i18n/I18n';
import { asApiError } from './asApiError';

/** What a slice keeps of a failure. */
export interface ActionError {
  errorKey: string;
  errorMessage: string;
}

/** A failure, as it is read here. */
export interface FailedAction {
  type: string;
  error?: unknown;
  key?: string;
}

type Messages = Partial<Record<string, string>>;
type MessagesByType = Partial<Record<string, Messages>>;

export const defaultError = 'defaultError';

const defaultErrors = () => ({
  too_many_requests: t('errors.tooManyRequests'),
  [defaultError]: t('errors.default'),
});

const getDefaultCountry = () => DEFAULT_COUNTRY_CODES_BY_REGION[settings.defaultRegion];

const getBackEndKey = ({ error }: FailedAction) => asApiError(error).json?.errorCode?.toString();

/** A feature's own key: on the error, or the error itself. */
const getOwnKey = ({ error }: FailedAction): string | undefined =>
  typeof error === 'string' ? error : (error as { key?: string } | null | undefined)?.key;

/** From a table of action type to error key to message. */
export const getError = (messagesByType: MessagesByType, action: FailedAction): ActionError => {
  const messages: Messages = { ...defaultErrors(), ...messagesByType[action.type] };
  const keys = [getBackEndKey(action), getOwnKey(action), defaultError];
  const errorKey = keys.find(key => key && messages[key]) ?? defaultError;
  return { errorKey, errorMessage: messages[errorKey] ?? '' };
};

/** For messages that differ by country. Those of today hold everywhere. */
export const getLocalizedError = (
  messagesByCountry: Partial<Record<CountryCode, MessagesByType>>,
  action: FailedAction,
  countryCode: CountryCode = getDefaultCountry(),
): ActionError => {
  const messagesByType = messagesByCountry[countryCode];
  if (!messagesByType) return { errorKey: defaultError, errorMessage: t('errors.default') };
  return getError(messagesByType, action);
};

/** From a table of action type to a function of the error key. */
export const getLumoraError = <Result>(
  functionsByType: Record<string, (key?: string) => Result>,
  action: FailedAction,
): Result => {
  const toResult = functionsByType[action.type];
  if (asApiError(action.error).json) return toResult(getBackEndKey(action));
  const key = getOwnKey(action);
  return (key && toResult(key)) || toResult(defaultError);
};

/** Places a message under the form field that it concerns. */
export const fieldErrors = (
  fieldsByKey: Partial<Record<string, string>>,
  errorKey: string,
  message: string,
): Record<string, string> => ({ [fieldsByKey[errorKey] ?? defaultError]: message });

export const getErrorCodeFromAction = (action: FailedAction): string =>
  action.key ?? getBackEndKey(action) ?? defaultError;

const LUMORA_HELP_SITE = 'help.lumora.example';
const VARNEL_UK_HELP_SITE = 'help-uk.varnel.example';
const VARNEL_EU_HELP_SITE = 'help-eu.varnel.example';

export const HELP_SITE_BY_COUNTRY_CODE: Record<CountryCode, string> = {
  AU: LUMORA_HELP_SITE,
  GB: VARNEL_UK_HELP_SITE,
  NZ: LUMORA_HELP_SITE,
  US: LUMORA_HELP_SITE,
  CA: LUMORA_HELP_SITE,
  IT: VARNEL_EU_HELP_SITE,
  FR: VARNEL_EU_HELP_SITE,
  ES: VARNEL_EU_HELP_SITE,
};

/** Reads the message of "namespace.actionType.errorKey". */
export const makeGetActionError =
  (namespace: string) =>
  (action: FailedAction, countryCode: CountryCode = getDefaultCountry()): ActionError => {
    const errorKey = getErrorCodeFromAction(action);
    const idOfType = `${namespace}.${action.type}`;
    const errorMessage = t(`${idOfType}.${errorKey}`, {
      helpSite: HELP_SITE_BY_COUNTRY_CODE[countryCode],
      defaults: [{ scope: `${idOfType}.${defaultError}` }, { scope: 'errors.default' }],
    });
    return { errorKey, errorMessage };
  };
