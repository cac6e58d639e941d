import { call, delay, race } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { FETCH_TIMEOUT } from './timeout';

/** For work on an outside service that may never answer while a loading screen waits for it. */
export const inTime = <Args extends unknown[]>(worker: (...args: Args) => Saga) =>
  function* work(...args: Args): Saga {
    const { isLate } = yield* race({ done: call(worker, ...args), isLate: delay(FETCH_TIMEOUT) });
    if (isLate) throw new Error(`No answer to ${worker.name}`);
  };
