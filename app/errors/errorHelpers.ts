import { settings } from '../config/settings';
import { HELP_SITE_BY_COUNTRY_CODE } from '../constants/accounts';
import { type CountryCode, DEFAULT_COUNTRY_CODES_BY_REGION } from '../constants/regions';
import { t } from '../i18n/I18n';
import type { AnyAction } from '../state/types';

/** What a slice keeps of a failure. */
export interface ActionError {
  errorKey: string;
  errorMessage: string;
}

type Messages = Partial<Record<string, string>>;
type MessagesByType = Partial<Record<string, Messages>>;

export const defaultError = 'defaultError';

export const defaultErrors = () => ({
  too_many_requests: t('errors.tooManyRequests'),
  [defaultError]: t('errors.default'),
});

const getDefaultCountry = () => DEFAULT_COUNTRY_CODES_BY_REGION[settings.defaultRegion];

/** A feature's own key: on the error, or the error itself. */
const getOwnKey = ({ error }: AnyAction): string | undefined =>
  error?.key ?? (typeof error === 'string' ? error : undefined);

/** From a table of action type to error key to message. */
export const getError = (messagesByType: MessagesByType, action: AnyAction): ActionError => {
  const messages: Messages = { ...defaultErrors(), ...messagesByType[action.type] };
  const keys = [action.error?.json?.errorCode, getOwnKey(action), defaultError];
  const errorKey = keys.find(key => key && messages[key]) ?? defaultError;
  return { errorKey, errorMessage: messages[errorKey] ?? '' };
};

export const getLocalizedError = (
  messagesByCountry: Partial<Record<CountryCode, MessagesByType>>,
  action: AnyAction,
  countryCode: CountryCode = getDefaultCountry(),
): ActionError => {
  const messagesByType = messagesByCountry[countryCode];
  if (!messagesByType) return { errorKey: defaultError, errorMessage: t('errors.default') };
  return getError(messagesByType, action);
};

/** From a table of action type to a function of the error key. */
export const getLumoraError = <Result>(
  functionsByType: Record<string, (key?: string) => Result>,
  action: AnyAction,
): Result => {
  const toResult = functionsByType[action.type];
  const json = action.error?.json;
  if (json) return toResult(json.errorCode);
  const key = getOwnKey(action);
  return (key && toResult(key)) || toResult(defaultError);
};

/** Places a message under the form field that it concerns. */
export const fieldErrors = (
  fieldsByKey: Partial<Record<string, string>>,
  errorKey: string,
  message: string,
): Record<string, string> => ({ [fieldsByKey[errorKey] ?? defaultError]: message });

export const getErrorCodeFromAction = (action: AnyAction): string =>
  action.key ?? action.error?.json?.errorCode ?? defaultError;

/** Reads the message of "namespace.actionType.errorKey". */
export const makeGetActionError =
  (namespace: string) =>
  (action: AnyAction, countryCode: CountryCode = getDefaultCountry()): ActionError => {
    const errorKey = getErrorCodeFromAction(action);
    const idOfType = `${namespace}.${action.type}`;
    const errorMessage = t(`${idOfType}.${errorKey}`, {
      helpSite: HELP_SITE_BY_COUNTRY_CODE[countryCode],
      defaults: [{ scope: `${idOfType}.${defaultError}` }, { scope: 'errors.default' }],
    });
    return { errorKey, errorMessage };
  };
