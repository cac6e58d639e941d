import { call, delay, race } from './effects';
import { getStore } from './storeHolder';
import type { Saga } from './types';

/** Where steps hang, those behind them go on after this time. */
const LONGEST_TURN = 60_000;

/** The end of the steps that came last, for each store. */
const ends = new WeakMap<object, Promise<unknown>>();

/**
 * Runs steps that the back-end can't take side by side, as each changes what the other charges: the next ones wait
 * for the end of those before. Never within each other.
 */
export function* inTurn<Result>(steps: Saga<Result>): Saga<Result> {
  const before = ends.get(getStore());
  let finish: () => void;
  const end = new Promise<void>(resolve => (finish = resolve));
  // Also where these are cancelled while they wait.
  ends.set(getStore(), Promise.all([before, end]));
  try {
    if (before) yield* race({ before: call(() => before), late: delay(LONGEST_TURN) });
    return yield* steps;
  } finally {
    finish!();
  }
}
