import type { Effect } from 'redux-saga/effects';

/** The whole store. The root reducer fills it with its slices. */
export interface RootState {}

/** For the slices that follow every action by its name, and for the tests' store. All else takes `AppAction`. */
export interface AnyAction {
  type: string;
  // oxlint-disable-next-line typescript/no-explicit-any -- each action type has fields of its own
  [field: string]: any;
}

/** A background flow, made of the steps in `effects.ts`: `const id = yield* select(getId)`. */
export type Saga<Result = void> = Generator<Effect, Result, unknown>;

declare global {
  /** Never there: lint takes a flow for a promise by it, and refuses one that is called without `yield*`. */
  interface Generator<T, TReturn, TNext> {
    then?: (done: () => void, failed: () => void) => never;
  }
}
