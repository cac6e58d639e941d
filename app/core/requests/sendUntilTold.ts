import { isRefusal } from '#/core/errors/isRefusal';
import { call } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';

/** The changes of which an answer got lost. */
const untold = new Set<string>();

/**
 * Sends a change that can't be looked up afterwards. Where its answer gets lost, only another try tells whether it was
 * made: the one that follows at once, or the consumer's own. If it was, that try is refused, as `isDone` knows, and
 * this gives nothing.
 */
export function* sendUntilTold<Data>(
  change: string,
  send: () => Promise<Data>,
  isDone: (refusal: unknown) => boolean,
): Saga<Awaited<Data> | undefined> {
  const isAgain = untold.has(change);
  try {
    return yield* call(send);
  } catch (error) {
    if (isAgain && isDone(error)) return undefined;
    if (isAgain || isRefusal(error)) throw error;
  }
  untold.add(change);
  return yield* sendUntilTold(change, send, isDone);
}
