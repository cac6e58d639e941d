import { asApiError } from '#/core/errors/asApiError';
import { isRefusal } from '#/core/errors/isRefusal';

const UNAUTHORIZED = 401;

/** A lost answer says nothing of the code, nor does a session that has ended. */
export const isCodeRefused = (failure: unknown) =>
  isRefusal(failure) && asApiError(failure).error !== UNAUTHORIZED;
