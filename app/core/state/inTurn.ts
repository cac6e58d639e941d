import { call } from './effects';
import type { Saga } from './types';

let last: Promise<unknown> = Promise.resolve();

/**
 * For flows that the back-end can't take side by side, as each changes what the other charges: the next one waits
 * for the end of the one before.
 */
export const inTurn = <Args extends unknown[]>(worker: (...args: Args) => Saga<unknown>) =>
  function* work(...args: Args): Saga {
    const before = last;
    let finish: () => void;
    // Also where this one is cancelled while it waits.
    last = Promise.all([before, new Promise<void>(resolve => (finish = resolve))]);
    try {
      yield* call(() => before);
      yield* worker(...args);
    } finally {
      finish!();
    }
  };
