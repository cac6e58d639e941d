import { untilSignOut } from '../auth/untilSignOut';
import { CREATE_PROFILE_REQUEST } from '../consumer/actions';
import { POST_AUTH_FLOW, PRELOAD_REQUEST } from '../launch/actions';
import { takeLatest } from '../state/effects';
import type { Saga } from '../state/types';
import { doConsumerProfileCreate } from './newProfile';
import { doPreload } from './preload';
import { doPostAuth } from './promptSequence';

export function* postLoginRoot(): Saga {
  yield* takeLatest(PRELOAD_REQUEST, untilSignOut(doPreload));
  yield* takeLatest(POST_AUTH_FLOW, untilSignOut(doPostAuth));
  yield* takeLatest(CREATE_PROFILE_REQUEST, untilSignOut(doConsumerProfileCreate));
}
