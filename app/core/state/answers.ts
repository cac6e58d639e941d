/**
 * So that a flow can tell the answer to what it has asked itself from those that others get: what a worker puts
 * belongs to everybody who waits for that worker. `ask` in `effects.ts` is the way to use it.
 */
import { call, getContext, put, race, setContext, take } from 'redux-saga/effects';

import { guard } from './guard';
import type { Saga } from './types';
import { UnansweredError } from './UnansweredError';

type Sent = { type: string };

/** One flow that waits. */
interface Wait {
  /** How many workers are busy with it. */
  workers: number;
  giveUp?: () => void;
  /** They act in its turn: see `inTurn`. */
  turn: unknown;
}

/** Who waits for what an action leads to. Without an entry it was sent by a screen, or by the phone. */
const waitsFor = new WeakMap<Sent, readonly Wait[]>();

/** What flows have asked for themselves. */
const asked = new WeakSet<Sent>();

export const isAsked = (action: Sent) => asked.has(action);

function* currentWaits(): Saga<readonly Wait[] | undefined> {
  return (yield getContext('waits')) as readonly Wait[] | undefined;
}

export function* putOwn(action: Sent): Saga {
  const waits = yield* currentWaits();
  if (waits) waitsFor.set(action, waits);
  yield put(action);
}

const leave = (wait: Wait) => {
  wait.workers -= 1;
  // Whoever follows up on its last action has begun by then.
  void Promise.resolve().then(() => wait.workers === 0 && wait.giveUp?.());
};

/** Runs the worker of a watcher. An error that it doesn't handle is recorded. */
export const answering = <Taken extends Sent>(worker: (action: Taken) => Saga<unknown> | void) =>
  function* work(action: Taken): Saga {
    const waits = waitsFor.get(action) ?? [];
    for (const wait of waits) wait.workers += 1;
    yield setContext({ waits, turn: waits.at(-1)?.turn });
    try {
      yield* guard(worker)(action);
    } finally {
      waits.forEach(leave);
    }
  };

/** See `ask`. */
export function* askFor<Answer>(question: Sent, isOutcome: (seen: Sent) => boolean): Saga<Answer> {
  const own: Wait = { workers: 0, turn: yield getContext('turn') };
  waitsFor.set(question, [...((yield* currentWaits()) ?? []), own]);
  asked.add(question);
  yield put(question);

  const silence = new Promise<void>(resolve => (own.giveUp = resolve));
  const isAnswer = (seen: Sent) => isOutcome(seen) && (waitsFor.get(seen)?.includes(own) ?? true);
  const { answer } = (yield race({ answer: take(isAnswer), silence: call(() => silence) })) as {
    answer?: Answer;
  };
  if (!answer) throw new UnansweredError(question.type);
  return answer;
}
