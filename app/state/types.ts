import type { Effect } from 'redux-saga/effects';

/** The whole store. The root reducer fills it with its slices. */
export interface RootState {}

/** What travels through the store. Reducers and sagas name the fields they read. */
export interface AnyAction {
  type: string;
  // oxlint-disable-next-line typescript/no-explicit-any -- each action type has fields of its own
  [field: string]: any;
}

/** A background flow. What a `yield` gives back is typed where it is taken: `const id: string = yield select(getId)`. */
export type Saga<Result = void> = Generator<Effect | Effect[] | Promise<unknown>, Result>;
