import { AppState } from 'react-native';
import { buffers, type EventChannel, eventChannel } from 'redux-saga';
import { call, fork, put, select, take, takeEvery } from 'redux-saga/effects';

import { getInitialDynamicLink, onDynamicLink } from '../../platform/dynamicLinks';
import { getIsAuthenticated } from '../auth/selectors';
import { deviceActions } from '../device/actions';
import { POST_AUTH_FINISHED } from '../launch/actions';
import { guard } from '../state/sagaHelpers';
import type { Saga } from '../state/types';
import { openDeepLink } from './actions';

/** The link that started the app opens after each login of this run. */
function* initialDeepLinkHandler(): Saga {
  const url: string | null = yield call(getInitialDynamicLink);
  if (!url) return;
  yield takeEvery(POST_AUTH_FINISHED, function* openAgain() {
    yield put(openDeepLink(url));
  });
}

function* openWhenReady(url: string): Saga {
  if (!(yield select(getIsAuthenticated))) yield take(POST_AUTH_FINISHED);
  if (AppState.currentState !== 'active') yield take(deviceActions.APP_STATE_CHANGE_FINISHED);
  yield put(openDeepLink(url));
}

const deepLinkChannel = () => eventChannel<string>(onDynamicLink, buffers.expanding());

function* dynamicLinkHandler(): Saga {
  const links: EventChannel<string> = yield call(deepLinkChannel);
  while (true) yield call(guard(openWhenReady), yield take(links));
}

export function* dynamicLinksSagas(): Saga {
  yield fork(dynamicLinkHandler);
  yield fork(guard(initialDeepLinkHandler));
}
