import { call, race } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { timeout } from './timeout';

/** Waits as long as for a request, if not told otherwise. What comes while the phone sleeps is still heard. */
export const untilLate = (milliseconds?: number) =>
  timeout(new Promise(() => {}), milliseconds).catch(() => true);

/** For work on an outside service that may never answer while a loading screen waits for it. */
export const inTime = <Args extends unknown[]>(worker: (...args: Args) => Saga) =>
  function* work(...args: Args): Saga {
    const { isLate } = yield* race({ done: call(worker, ...args), isLate: call(untilLate) });
    if (isLate) throw new Error(`No answer to ${worker.name}`);
  };
