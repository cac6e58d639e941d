import { asApiError } from '#/core/errors/asApiError';

/** A failure in words. A failed request has the back-end's code, other failures their message. */
export const errorText = (error: unknown): string => {
  const { json, message } = asApiError(error);
  return String(json?.errorCode ?? message ?? error);
};
