import { call, delay, race } from './effects';
import { getStore } from './storeHolder';
import type { Saga } from './types';

/** Where steps hang, those behind them go on after this time. */
const LONGEST_TURN = 60_000;

interface Turn {
  finish: () => void;
  isOver?: boolean;
}

/** The end of the steps that came last, for each store. */
const ends = new WeakMap<object, Promise<unknown>>();

/** Whose turn it is, for each store. */
const current = new WeakMap<object, Turn>();

function* queue(turn: Turn): Saga {
  const before = ends.get(getStore());
  const end = new Promise<void>(resolve => (turn.finish = resolve));
  // Also where these are cancelled while they wait.
  ends.set(getStore(), Promise.all([before, end]));
  if (before) yield* race({ before: call(() => before), late: delay(LONGEST_TURN) });
  current.set(getStore(), turn);
}

/**
 * Runs steps that the back-end can't take side by side, as each changes what the other charges: the next ones wait
 * for the end of those before. Never within each other.
 */
export function* inTurn<Result>(steps: Saga<Result>): Saga<Result> {
  const turn: Turn = { finish: () => {} };
  try {
    yield* queue(turn);
    return yield* steps;
  } finally {
    turn.isOver = true;
    turn.finish();
  }
}

/** For what the consumer is asked in the midst of such steps: others go on meanwhile, and then these queue again. */
export function* outOfTurn<Answer>(question: Saga<Answer>): Saga<Answer> {
  const turn = current.get(getStore());
  turn?.finish();
  const answer = yield* question;
  if (turn && !turn.isOver) yield* queue(turn);
  return answer;
}
