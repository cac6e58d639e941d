import { asApiError } from './asApiError';

const REQUEST_TIMEOUT = 408;

/** Only a 4xx says that nothing was done. A gateway's 5xx can follow a charge. */
export const isRefusal = (failure: unknown) => {
  const { error: status = 0 } = asApiError(failure);
  return status >= 400 && status < 500 && status !== REQUEST_TIMEOUT;
};
