import { getContext, setContext } from 'redux-saga/effects';

import { timeout } from '#/core/requests/timeout';
import { call } from './effects';
import type { Saga } from './types';

/** Steps wait for those of their own line alone. "payments" are also the changes of what is paid with. */
type Line = 'payments' | 'claims' | 'codes' | 'channels' | `heart of ${string}`;

/** Who hangs is passed by after this time. */
const LONGEST_TURN = 60_000;

interface Turn {
  line: Line;
  finish?: () => void;
  /** Its steps have ended, or were given up. */
  isOver?: boolean;
}

function* queue(turn: Turn): Saga {
  const ends = (yield getContext('ends')) as Map<Line, Promise<unknown>>;
  const before = ends.get(turn.line);
  const end = new Promise<void>(resolve => (turn.finish = resolve));
  const passBy = () => {};
  const ownTime = Promise.resolve(before).then(() => timeout(end, LONGEST_TURN));
  ends.set(turn.line, ownTime.catch(passBy));
  yield* call(() => before);
}

/** Runs steps that would disturb each other at the back-end one after the other. Never within each other. */
export function* inTurn<Result>(line: Line, steps: Saga<Result>): Saga<Result> {
  const turn: Turn = { line };
  yield setContext({ turn });
  try {
    yield* queue(turn);
    return yield* steps;
  } finally {
    turn.isOver = true;
    turn.finish?.();
  }
}

/** For what the consumer is asked in the midst of such steps: others go on meanwhile, and then these queue again. */
export function* outOfTurn<Answer>(question: Saga<Answer>): Saga<Answer> {
  const turn = (yield getContext('turn')) as Turn | undefined;
  turn?.finish?.();
  const answer = yield* question;
  if (turn && !turn.isOver) yield* queue(turn);
  return answer;
}
