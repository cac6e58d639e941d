import { TIMEOUT_ERROR_CODE, TIMEOUT_ERROR_MESSAGE } from './constants';

/** Milliseconds that a request may wait for its answer. */
export const FETCH_TIMEOUT = 16_000;

/** Settles as the request does, or rejects when that takes too long. The request itself goes on unheard. */
export const timeout = <Result>(
  request: Promise<Result>,
  milliseconds = FETCH_TIMEOUT,
): Promise<Result> =>
  new Promise((resolve, reject) => {
    const timer = setTimeout(
      () => reject({ message: TIMEOUT_ERROR_MESSAGE, json: { errorCode: TIMEOUT_ERROR_CODE } }),
      milliseconds || FETCH_TIMEOUT,
    );
    request.then(resolve, reject).finally(() => clearTimeout(timer));
  });
