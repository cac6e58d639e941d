import { fork, takeEvery, takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { CREATE_PROFILE_REQUEST } from '#/features/account/consumer/actions';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import { POST_AUTH_FLOW, PRELOAD_REQUEST } from '#/features/comingIn/launch/actions';
import { watchFailedReads } from './askAgain';
import { doPreload } from './preload';
import { doPostAuth } from './promptSequence';
import { doConsumerProfileCreate } from './signUpSequence';

export function* postLoginRoot(): Saga {
  yield* takeEvery(PRELOAD_REQUEST, untilSignOut(doPreload));
  yield* takeLatest(POST_AUTH_FLOW, untilSignOut(doPostAuth));
  yield* takeLatest(CREATE_PROFILE_REQUEST, untilSignOut(doConsumerProfileCreate));
  yield* fork(watchFailedReads);
}
