import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import * as actions from './actions';

export function* doGetConsumerTags(): Saga {
  yield* request({
    successType: actions.GET_CONSUMER_TAGS_SUCCESS,
    failureType: actions.GET_CONSUMER_TAGS_FAILURE,
    apiFunction: apiEndpoints.doGetConsumerTagsWithData,
    reads: 'account',
  });
}

export function* doCreateConsumerTag({
  payload,
}: Action<typeof actions.CREATE_CONSUMER_TAG>): Saga {
  const { type } = yield* request({
    successType: actions.CREATE_CONSUMER_TAG_SUCCESS,
    failureType: actions.CREATE_CONSUMER_TAG_FAILURE,
    apiFunction: apiEndpoints.doCreateConsumerTag,
    apiArgumentsArray: [payload],
    changes: 'account',
  });
  if (type === actions.CREATE_CONSUMER_TAG_SUCCESS) yield* put(actions.getConsumerTags());
}

export function* doUpdateConsumerTag({
  payload,
}: Action<typeof actions.UPDATE_CONSUMER_TAG>): Saga {
  const { type } = yield* request({
    successType: actions.UPDATE_CONSUMER_TAG_SUCCESS,
    failureType: actions.UPDATE_CONSUMER_TAG_FAILURE,
    apiFunction: apiEndpoints.doUpdateConsumerTag,
    apiArgumentsArray: [payload],
    changes: 'account',
  });
  if (type === actions.UPDATE_CONSUMER_TAG_SUCCESS) yield* put(actions.getConsumerTags());
}
