/*
 * Runs the preload and the post-login flow on request. A repeated action cancels its own earlier
 * run, but the two flows don't cancel each other.
 */
import { takeLatest } from 'redux-saga/effects';

import { POST_AUTH_FLOW, PRELOAD_REQUEST } from '../../launch/actions';
import { guard } from '../../shell/sagaHelpers';
import type { Saga } from '../../shell/types';
import { untilSignOut } from '../untilSignOut';
import { doPostAuth } from './postAuth';
import { doPreload } from './preload';

export function* authRoot(): Saga {
  yield takeLatest(PRELOAD_REQUEST, guard(untilSignOut(doPreload)));
  yield takeLatest(POST_AUTH_FLOW, guard(untilSignOut(doPostAuth)));
}
