import { TIMEOUT_ERROR_CODE } from '#/core/requests/constants';
import { asApiError } from './asApiError';

/** The app has given up waiting. What it asked for may still be done. */
export const isTimeout = (failure: unknown) =>
  asApiError(failure).json?.errorCode === TIMEOUT_ERROR_CODE;
