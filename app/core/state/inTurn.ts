import { getContext, setContext } from 'redux-saga/effects';

import { call, delay, race } from './effects';
import type { Saga } from './types';

/** Steps wait for those of their own line alone. "payments" are also the changes of what is paid with. */
type Line = 'payments' | 'claims' | 'codes' | 'channels' | `heart of ${string}`;

/** Who hangs is passed by after this time. */
const LONGEST_TURN = 60_000;

interface Turn {
  line: Line;
  end?: Promise<void>;
  finish?: () => void;
  /** Its steps have ended, or were given up. */
  isOver?: boolean;
}

function* queue(turn: Turn): Saga {
  const turns = (yield getContext('turns')) as Set<Turn>;
  turns.add(turn);
  turn.end = new Promise(resolve => {
    turn.finish = () => {
      turns.delete(turn);
      resolve();
    };
  });
  // Who finishes meanwhile is no longer among them.
  for (const before of turns) {
    if (before === turn) return;
    if (before.line !== turn.line) continue;
    const { isLate } = yield* race({ end: call(() => before.end), isLate: delay(LONGEST_TURN) });
    if (isLate) before.finish?.();
  }
}

/** Runs steps that would disturb each other at the back-end one after the other. Never within each other. */
export const inTurn = <Result>(line: Line, steps: Saga<Result>) =>
  call(function* run(): Saga<Result> {
    const turn: Turn = { line };
    yield setContext({ turn });
    try {
      yield* queue(turn);
      return yield* steps;
    } finally {
      turn.isOver = true;
      turn.finish?.();
    }
  });

/** For what the consumer is asked in the midst of such steps: others go on meanwhile, and then these queue again. */
export function* outOfTurn<Answer>(question: Saga<Answer>): Saga<Answer> {
  const turn = (yield getContext('turn')) as Turn | undefined;
  turn?.finish?.();
  const answer = yield* question;
  if (turn && !turn.isOver) yield* queue(turn);
  return answer;
}
