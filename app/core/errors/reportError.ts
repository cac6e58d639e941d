import { captureException } from '#/platform/measuring/crashReporting';
import { asApiError } from './asApiError';

/** Error objects have no fields of their own to write down, so they are reported as they are. */
export const getSentryError = (value: unknown, prefix: string): unknown => {
  const text = JSON.stringify(value);
  return value && text === '{}' ? value : new Error(prefix + text);
};

export const reportError = (value: unknown, prefix: string, errorAction: string) =>
  captureException(getSentryError(value, prefix), { tags: { error_action: errorAction } });

/** The back end's code of a failed request. */
export const getErrorCode = (error: unknown): string =>
  String(asApiError(error).json?.errorCode ?? 'error_unknown');
