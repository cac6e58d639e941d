import { all, put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  CREATE_CONSUMER_TAG_FAILURE,
  CREATE_CONSUMER_TAG_SUCCESS,
} from '#/features/account/consumer/actions';
import { newAccessTokenReceived } from '#/features/comingIn/auth/actions';
import { fakeBackEnd, refuse } from '#/test/fakeBackEnd';
import { startSagas } from '#/test/sagaStore';
import { apiEndpoints } from './apiEndpoints';
import { request } from './request';
import requestRoot from './sagas';

const createTag = (name: string) =>
  request({
    apiFunction: apiEndpoints.doCreateConsumerTag,
    apiArgumentsArray: [{ name, data: '' }],
    successType: CREATE_CONSUMER_TAG_SUCCESS,
    failureType: CREATE_CONSUMER_TAG_FAILURE,
  });

test('requests with the same types each get their own outcome, in whatever order they are answered', async () => {
  fakeBackEnd({
    'consumers/tags': async ({ body }) => {
      const { name } = body as { name: string };
      if (name === 'slow') await new Promise(resolve => setTimeout(resolve, 10));
      return name === 'refused' ? refuse(409, 'tag_exists') : { name };
    },
  });

  const outcomes = await new Promise(resolve => {
    startSagas(requestRoot, function* createTags(): Saga {
      yield* put(newAccessTokenReceived({ accessToken: 'a', expiresInSeconds: 900 }));
      resolve(yield* all([createTag('slow'), createTag('refused'), createTag('quick')]));
    });
  });

  expect(outcomes).toEqual([
    { type: CREATE_CONSUMER_TAG_SUCCESS, data: { name: 'slow' } },
    { type: CREATE_CONSUMER_TAG_FAILURE, error: { error: 409, json: { errorCode: 'tag_exists' } } },
    { type: CREATE_CONSUMER_TAG_SUCCESS, data: { name: 'quick' } },
  ]);
});
