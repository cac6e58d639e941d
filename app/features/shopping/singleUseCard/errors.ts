import { isRefusal } from '#/core/errors/isRefusal';
import { t } from '#/core/i18n/I18n';
import { KnownError, UnknownScenario } from '#/core/requests/kestro/errors';
import { getStore } from '#/core/state/storeHolder';
import { reloadAfterShopping } from '#/features/paying/orders/state/loadingActions';
import { recordError } from '#/platform/measuring/crashLog';
import {
  DEFAULT_ERROR_TEXT,
  ERROR_ANALYTICS_EVENTS,
  ERROR_TRANSLATION_MAP,
  MESSAGE_CODES,
  type MessageCode,
} from './errorCodes';

type Operation = 'config' | 'analyze' | 'create' | 'adjust' | 'confirm' | 'cancel';

const bodyOf = (error: unknown): { errorCode?: string; message?: string } =>
  Object(error instanceof KnownError && error.data);

const isMessageCode = (code = ''): code is MessageCode => Object.hasOwn(MESSAGE_CODES, code);

export const extractErrorMessage = (error: unknown) => {
  const { errorCode, message } = bodyOf(error);
  if (errorCode === 'restricted_items' && message) {
    return t('ghostCard.createCard.errors.restrictedItems', { restrictedItems: message });
  }
  if (!isMessageCode(errorCode)) return t(DEFAULT_ERROR_TEXT);
  const textId = ERROR_TRANSLATION_MAP[errorCode];
  return textId ? t(textId) : message || t(DEFAULT_ERROR_TEXT);
};

export const getAnalyticsEventForError = (error: unknown) => {
  const { errorCode } = bodyOf(error);
  return isMessageCode(errorCode) ? ERROR_ANALYTICS_EVENTS[errorCode] : undefined;
};

/** Only an answer that the call doesn't know is worth a report. */
export const recordErrorToSentry = (error: unknown, operation: Operation) => {
  if (!(error instanceof UnknownScenario)) return;
  recordError(new Error(`Ghost card ${operation} error: ${JSON.stringify(error)}`));
};

/** The back-end has done nothing. */
export const isRefused = (error: unknown) =>
  error instanceof KnownError ||
  (error instanceof UnknownScenario && isRefusal({ error: error.status }));

/**
 * For a failed call that changes a card. Unless it was refused, the back-end may have done it all the
 * same: then what it touches is loaded again, and the text to show is the default one.
 */
export const handleCardFailure = (
  error: unknown,
  operation: Operation,
  refusalText = extractErrorMessage(error),
) => {
  recordErrorToSentry(error, operation);
  if (isRefused(error)) return refusalText;
  getStore().dispatch(reloadAfterShopping());
  return t(DEFAULT_ERROR_TEXT);
};
