import type { LegacyApiError } from '../requests/types';

/** A failure in words. A failed request has the back-end's code, other failures their message. */
export const errorText = (error: unknown): string => {
  const { json, message }: LegacyApiError = Object(error);
  return String(json?.errorCode ?? message ?? error);
};
