/**
 * Request actions carry functions and stand in no table of actions, so that `put` refuses them:
 * `request` is the way to send one. These are the effects that they need.
 */
import { put, take, takeEvery } from 'redux-saga/effects';

import { step } from '#/core/state/effects';
import { guard } from '#/core/state/sagaHelpers';
import type { Saga } from '#/core/state/types';
import type { RequestAction } from './types';

type Typed = { type: string };

/** So that two requests with the same outcome types each get their own. */
const requestOfOutcome = new WeakMap<Typed, Typed>();

export function* putRequest<Outcome>(request: Typed, outcomeTypes: string[]): Saga<Outcome> {
  const isOutcome = (seen: Typed) =>
    outcomeTypes.includes(seen.type) && (requestOfOutcome.get(seen) ?? request) === request;
  yield put(request);
  return yield* step<Outcome>(take(isOutcome));
}

export const takeEveryRequest = (
  type: RequestAction['type'],
  worker: (request: RequestAction) => Saga,
) => step<unknown>(takeEvery(type, guard(worker)));

export const putOutcome = (outcome: Typed, request: RequestAction) => {
  requestOfOutcome.set(outcome, request);
  return step(put(outcome));
};
