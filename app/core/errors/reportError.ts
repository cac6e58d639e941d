import { captureException } from '#/platform/measuring/crashReporting';
import { asApiError } from './asApiError';
import { writeDown } from './writeDown';

/** An error is reported as it is, with its stack. */
export const getSentryError = (value: unknown, prefix: string): Error =>
  value instanceof Error ? value : new Error(prefix + writeDown(value));

export const reportError = (value: unknown, prefix: string, errorAction: string) =>
  captureException(getSentryError(value, prefix), { tags: { error_action: errorAction } });

/** The back end's code of a failed request. */
export const getErrorCode = (error: unknown): string =>
  String(asApiError(error).json?.errorCode ?? 'error_unknown');
