import type { ActionType } from '#/core/state/actions';
import { call, race, takeAnybodys } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  NEW_ACCESS_TOKEN_RECEIVED,
  NO_STORED_CREDENTIAL,
  SESSION_ENDS,
  SIGN_OUT_REQUEST,
} from './actions';

const endedBy =
  (types: readonly ActionType[]) =>
  <Args extends unknown[]>(worker: (...args: Args) => Saga<unknown>) =>
    function* work(...args: Args): Saga {
      yield* race({ done: call(worker, ...args), over: takeAnybodys(types) });
    };

/** What a worker would still do after the sign-out belongs to a session that is over, so it is cancelled. */
export const untilSignOut = endedBy([SIGN_OUT_REQUEST, ...SESSION_ENDS]);

/**
 * What was given up for a log-in must not take over its session, nor open a screen in it. A log-in without a password
 * first says that nobody is signed in.
 */
export const untilLogIn = endedBy([NEW_ACCESS_TOKEN_RECEIVED, NO_STORED_CREDENTIAL]);
