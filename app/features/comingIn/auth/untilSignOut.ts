import type { ActionType } from '#/core/state/actions';
import { call, race, takeAnybodys } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { SESSION_ENDS, SIGN_OUT_REQUEST } from './actions';

export const endedBy =
  (types: readonly ActionType[]) =>
  <Args extends unknown[]>(worker: (...args: Args) => Saga<unknown>) =>
    function* work(...args: Args): Saga {
      yield* race({ done: call(worker, ...args), over: takeAnybodys(types) });
    };

/** What a worker would still do after the sign-out belongs to a session that is over, so it is cancelled. */
export const untilSignOut = endedBy([SIGN_OUT_REQUEST, ...SESSION_ENDS]);
