/**
 * The effects of every flow, typed: `const id = yield* select(getConsumerId)`.
 * Each step of `all` and `race` is a flow of its own that waits for its forks: put no `fork` or watcher there.
 */
import { buffers, type TakeableChannel, type Task } from 'redux-saga';
import * as effects from 'redux-saga/effects';

import type { Action, ActionType, AppAction } from './actions';
import { guard } from './sagaHelpers';
import type { RootState, Saga } from './types';

type Result<Value> = Value extends Saga<infer Returned> ? Returned : Awaited<Value>;
type Results<Steps> = { -readonly [Key in keyof Steps]: Result<Steps[Key]> };
type Pattern<Type> = Type | readonly Type[];

/** Every watcher is asked about every action, and the library walks a list of types slowly. */
const matching = (types: Pattern<string>) => {
  if (typeof types === 'string') return types;
  const wanted = new Set(types);
  return ({ type }: { type: string }) => wanted.has(type);
};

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

export const put = (action: AppAction) => step(effects.put(action));

export const take = <Type extends ActionType>(types: Pattern<Type>) =>
  step<Action<Type>>(effects.take(matching(types)));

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

/** A watcher lives as long as the app: an error that its worker doesn't handle is recorded, and it goes on. */
const watcher =
  (watch: typeof effects.takeEvery) =>
  <Type extends ActionType>(
    types: Pattern<Type>,
    worker: (action: NoInfer<Action<Type>>) => Saga<unknown> | void,
  ) =>
    step<Task>(watch(matching(types), guard(worker)));

export const takeEvery = watcher(effects.takeEvery);
export const takeLatest = watcher(effects.takeLatest);
export const takeLeading = watcher(effects.takeLeading);

export const takeEveryFrom = <Value>(
  channel: TakeableChannel<Value>,
  worker: (value: Value) => Saga<unknown> | void,
) => step<Task>(effects.takeEvery(channel, guard(worker)));
