import { TIMEOUT_ERROR_CODE, TIMEOUT_ERROR_MESSAGE } from './constants';

/** Milliseconds that a request may wait for its answer. */
export const FETCH_TIMEOUT = 16_000;

/** Settles as the request does, or rejects when that takes too long. The request itself goes on unheard. */
export const timeout = <Result>(request: Promise<Result>, milliseconds?: number): Promise<Result> =>
  new Promise((resolve, reject) => {
    const length = milliseconds || FETCH_TIMEOUT;
    const end = Date.now() + length;
    const giveUp = () =>
      reject({ message: TIMEOUT_ERROR_MESSAGE, json: { errorCode: TIMEOUT_ERROR_CODE } });
    let timer = setTimeout(() => {
      // The phone has slept: the answer may be there, but not read yet.
      if (Date.now() > end + 1000) timer = setTimeout(giveUp, 2000);
      else giveUp();
    }, length);
    request.then(resolve, reject).finally(() => clearTimeout(timer));
  });

/**
 * The same, but what takes too long is also ended. Android sends five requests at a time to a host, however long they
 * take: one that waits behind them would still be sent later, even a payment that was told as failed.
 */
export const sendInTime = <Result>(
  send: (signal: AbortSignal) => Promise<Result>,
  milliseconds?: number,
): Promise<Result> => {
  const sending = new AbortController();
  const answer = timeout(send(sending.signal), milliseconds);
  answer.catch(() => sending.abort());
  return answer;
};
