/**
 * The effects of every flow, typed: `const id = yield* select(getConsumerId)`.
 * Each step of `all` and `race` is a flow of its own that waits for its forks: put no `fork` or watcher there.
 */
import { buffers, type TakeableChannel, type Task } from 'redux-saga';
import * as effects from 'redux-saga/effects';

import type { Action, ActionType, AppAction } from './actions';
import { answering, askFor, isAsked, putOwn } from './answers';
import { guard } from './guard';
import type { RootState, Saga } from './types';

type Result<Value> = Value extends Saga<infer Returned> ? Returned : Awaited<Value>;
type Results<Steps> = { -readonly [Key in keyof Steps]: Result<Steps[Key]> };
type Pattern<Type> = Type | readonly Type[];

const isOneOf = (types: Pattern<string>) => {
  const wanted = new Set(typeof types === 'string' ? [types] : types);
  return ({ type }: { type: string }) => wanted.has(type);
};

/** A flow that waits is asked about every action, and the library walks a list of types slowly. */
const matching = (types: Pattern<string>) => (typeof types === 'string' ? types : isOneOf(types));

/** Runs an effect that has no typed form here. */
export function* step<Value = void>(effect: effects.Effect): Saga<Value> {
  return (yield effect) as Value;
}

export const select = <Args extends unknown[], Value>(
  selector: (state: RootState, ...args: Args) => Value,
  ...args: Args
) => step<Value>(effects.select(selector, ...args));

/** For a flow that reads several things of one moment. */
export const selectState = () => select(state => state);

export const call = <Args extends unknown[], Value>(run: (...args: Args) => Value, ...args: Args) =>
  step<Result<Value>>(effects.call(run, ...args));

export const fork = <Args extends unknown[]>(run: (...args: Args) => unknown, ...args: Args) =>
  step<Task>(effects.fork(run, ...args));

/** Starts a flow that outlives its starter. Its failure is recorded and harms nobody. */
export const spawn = <Args extends unknown[]>(
  run: (...args: Args) => Saga<unknown> | void,
  ...args: Args
) => step<Task>(effects.spawn(guard(run), ...args));

export const cancel = (task: Task) => step(effects.cancel(task));

export const cancelled = () => step<boolean>(effects.cancelled());

export const put = (action: AppAction) => putOwn(action);

/**
 * Puts an action and gives its outcome: the first of these types that its worker leads to, whatever other flows ask
 * for meanwhile. Throws where the worker ends without one.
 */
export const ask = <Type extends ActionType>(question: AppAction, outcomes: Pattern<Type>) =>
  askFor<Action<Type>>(question, isOneOf(outcomes));

/** For an outcome that serves, whoever has asked for it. */
export const takeAnybodys = <Type extends ActionType>(types: Pattern<Type>) =>
  step<Action<Type>>(effects.take(matching(types)));

/** An outcome belongs to the flow that has asked for it. */
type Outcome = `${string}${'SUCCESS' | 'FAILURE' | 'ERROR'}`;

/** For what a consumer or the phone does. */
export const take = <Type extends Exclude<ActionType, Outcome>>(types: Pattern<Type>) =>
  takeAnybodys(types);

/** Waits for the state to hold this. */
export function* until(holds: (state: RootState) => boolean): Saga {
  while (!(yield* select(holds))) yield* step(effects.take('*'));
}

/** Keeps every action of these types from now on, for a flow that handles them one after another. */
export const queueOf = <Type extends ActionType>(types: Pattern<Type>) =>
  step<TakeableChannel<Action<Type>>>(effects.actionChannel(matching(types), buffers.expanding()));

export const takeFrom = <Value>(channel: TakeableChannel<Value>) =>
  step<Value>(effects.take(channel));

export const delay = (milliseconds: number) => step<true>(effects.delay(milliseconds));

export const all = <const Steps extends readonly Saga<unknown>[]>(steps: Steps) =>
  step<Results<Steps>>(effects.all([...steps]));

export const race = <Steps extends Record<string, Saga<unknown>>>(steps: Steps) =>
  step<Partial<Results<Steps>>>(effects.race(steps));

type Sent = { type: string };
type Work = (action: Sent) => Saga;

/** Decides about an action that no flow has asked for, and gives the run that counts from now on. */
type Choose = (work: Work, action: Sent, running?: Task) => Saga<Task | undefined>;

interface Watcher {
  work: Work;
  choose: Choose;
  running?: Task;
}

/** By the type that they wait for. */
type Switchboard = Map<string, Watcher[]>;

/** The one opened last. Hundreds of watchers register at the start, and each would be an effect longer by asking for it. */
let switchboard: Switchboard;

/**
 * Hears every action, and hands it to the watchers of its type: hundreds of flows that each listen would all be asked
 * about each. The watchers of all flows that start after it, and within it, register here.
 */
export function* openSwitchboard(): Saga {
  const board: Switchboard = new Map();
  switchboard = board;
  // The ends are those of `inTurn`.
  yield* step(effects.setContext({ ends: new Map() }));
  yield* spawn(function* handOn(): Saga {
    while (true) {
      const action = yield* step<Sent>(effects.take('*'));
      for (const watching of board.get(action.type) ?? []) {
        // What a flow asks for always gets a run of its own, whatever else is running.
        if (isAsked(action)) yield* fork(watching.work, action);
        else watching.running = yield* watching.choose(watching.work, action, watching.running);
      }
    }
  });
}

/** A watcher lives as long as the app. To register takes no step: nothing is left to yield. */
const watcher =
  (choose: Choose) =>
  <Type extends ActionType>(
    types: Pattern<Type>,
    worker: (action: NoInfer<Action<Type>>) => Saga<unknown> | void,
  ): never[] => {
    const watching = { work: answering(worker as Parameters<typeof answering>[0]), choose };
    for (const type of [types].flat())
      switchboard.set(type, [...(switchboard.get(type) ?? []), watching]);
    return [];
  };

export const takeEvery = watcher((work, action) => fork(work, action));

export const takeLatest = watcher(function* startAnew(work, action, running) {
  if (running) yield* cancel(running);
  return yield* fork(work, action);
});

export const takeLeading = watcher(function* startUnlessRunning(work, action, running) {
  return running?.isRunning() ? running : yield* fork(work, action);
});

/** Starts no second run for the same thing. One for another is not held up, nor dropped. */
export const takeLeadingOf = <Type extends ActionType>(
  types: Pattern<Type>,
  keyOf: (action: NoInfer<Action<Type>>) => unknown,
  worker: (action: NoInfer<Action<Type>>) => Saga<unknown>,
) => {
  const underWay = new Set<unknown>();
  return takeEvery(types, function* workOnce(action): Saga {
    const key = keyOf(action);
    if (underWay.has(key)) return;
    underWay.add(key);
    try {
      yield* worker(action);
    } finally {
      underWay.delete(key);
    }
  });
};

export const takeEveryFrom = <Value>(
  channel: TakeableChannel<Value>,
  worker: (value: Value) => Saga<unknown> | void,
) => step<Task>(effects.takeEvery(channel, guard(worker)));
