import { put, take } from 'redux-saga/effects';

import { LUMORA_REQUEST } from '../requests/actionTypes';
import type { ApiFunction } from '../requests/types';
import type { AnyAction, Saga } from '../shell/types';

export interface ConsumerRequest {
  successType: string;
  failureType: string;
  apiFunction: ApiFunction;
  apiArgumentsArray?: readonly unknown[];
}

export const request = (details: ConsumerRequest) =>
  put({ apiArgumentsArray: [], ...details, type: LUMORA_REQUEST });

/** For flows that go on with the outcome. */
export function* requestAndWait(details: ConsumerRequest): Saga<AnyAction> {
  yield request(details);
  return yield take([details.successType, details.failureType]);
}
