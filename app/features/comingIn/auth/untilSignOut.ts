import { call, race, takeAnybodys } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { SESSION_ENDS, SIGN_OUT_REQUEST } from './actions';

/** What a worker would still do after the sign-out belongs to a session that is over, so it is cancelled. */
export const untilSignOut = <Args extends unknown[]>(worker: (...args: Args) => Saga<unknown>) =>
  function* work(...args: Args): Saga {
    yield* race({
      done: call(worker, ...args),
      over: takeAnybodys([SIGN_OUT_REQUEST, ...SESSION_ENDS]),
    });
  };
