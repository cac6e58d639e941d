/**
 * Request actions carry functions and stand in no table of actions, so that `put` refuses them:
 * `request` is the way to send one. These are the effects that they need.
 */
import { takeEvery } from 'redux-saga/effects';

import { answering, askFor, putOwn } from '#/core/state/answers';
import { step } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import type { RequestAction } from './types';

type Typed = { type: string };

export const putRequest = <Outcome>(request: Typed, outcomeTypes: string[]): Saga<Outcome> =>
  askFor(request, ({ type }) => outcomeTypes.includes(type));

export const takeEveryRequest = (
  type: RequestAction['type'],
  worker: (request: RequestAction) => Saga,
) => step<unknown>(takeEvery(type, answering(worker)));

export const putOutcome = (outcome: Typed) => putOwn(outcome);
