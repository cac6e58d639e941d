import { call } from './effects';
import type { Saga } from './types';

let last: Promise<unknown> = Promise.resolve();

/**
 * Runs steps that the back-end can't take side by side, as each changes what the other charges: the next ones wait
 * for the end of those before. Never within each other.
 */
export function* inTurn<Result>(steps: Saga<Result>): Saga<Result> {
  const before = last;
  let finish: () => void;
  // Also where these are cancelled while they wait.
  last = Promise.all([before, new Promise<void>(resolve => (finish = resolve))]);
  try {
    yield* call(() => before);
    return yield* steps;
  } finally {
    finish!();
  }
}
