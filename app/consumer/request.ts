import { put, take } from 'redux-saga/effects';

import { LUMORA_REQUEST } from '../requests/actionTypes';
import type { ApiFunction, RequestActionType } from '../requests/types';
import type { AnyAction, Saga } from '../state/types';

export interface ConsumerRequest {
  /** The core back-end is asked unless this names another. */
  type?: RequestActionType;
  successType: string;
  failureType: string;
  apiFunction: ApiFunction;
  apiArgumentsArray?: readonly unknown[];
  successArgs?: Record<string, unknown>;
  failureArgs?: Record<string, unknown>;
}

export const request = (details: ConsumerRequest) =>
  put({ type: LUMORA_REQUEST, apiArgumentsArray: [], ...details });

/** For flows that go on with the outcome. */
export function* requestAndWait(details: ConsumerRequest): Saga<AnyAction> {
  yield request(details);
  return yield take([details.successType, details.failureType]);
}
