import { takeLatest } from 'redux-saga/effects';

import { untilSignOut } from '../auth/untilSignOut';
import { POST_AUTH_FLOW, PRELOAD_REQUEST } from '../launch/actions';
import { guard } from '../state/sagaHelpers';
import type { Saga } from '../state/types';
import { doPreload } from './preload';
import { doPostAuth } from './promptSequence';

export function* authRoot(): Saga {
  yield takeLatest(PRELOAD_REQUEST, guard(untilSignOut(doPreload)));
  yield takeLatest(POST_AUTH_FLOW, guard(untilSignOut(doPostAuth)));
}
