import { call } from 'redux-saga/effects';

import { recordError } from '#/platform/measuring/crashLog';
import type { Saga } from './types';
import { UnansweredError } from './UnansweredError';

/** A flow, or a plain function where nothing is waited for. */
type Worker<Args extends unknown[], Result> = (...args: Args) => Saga<Result> | void;

/** Wraps the worker of a watcher: an error that it doesn't handle is recorded, and the watcher goes on. */
export const guard =
  <Args extends unknown[], Result>(worker: Worker<Args, Result>) =>
  (...args: Args): Saga<Result | undefined> =>
    runGuarded(worker, args);

function* runGuarded<Args extends unknown[], Result>(
  worker: Worker<Args, Result>,
  args: Args,
): Saga<Result | undefined> {
  try {
    return (yield call(worker, ...args)) as Result;
  } catch (error) {
    if (!(error instanceof UnansweredError)) recordError(error);
    return undefined;
  }
}
