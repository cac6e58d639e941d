/*
 * Turns dynamic links into openDeepLink actions, once the consumer is in and the app is active.
 * The link that started the app and those that arrive later take separate paths. Later links pass
 * through a buffered channel and are handled one after another, in the order of their arrival.
 */
import { AppState } from 'react-native';
import { buffers, eventChannel } from 'redux-saga';

import { getInitialDynamicLink, onDynamicLink } from '../../platform/dynamicLinks';
import { deviceActions } from '../device/actions';
import { POST_AUTH_FINISHED } from '../launch/actions';
import { call, fork, put, select, take, takeEvery, takeFrom } from '../state/effects';
import { guard } from '../state/sagaHelpers';
import type { Saga } from '../state/types';
import { openDeepLink } from './actions';
import { getIsConsumerIn } from './selectors';
import { untilConsumerIsIn } from './untilConsumerIsIn';

/** The link that started the app opens after each login of this run. */
function* initialDeepLinkHandler(): Saga {
  const url = yield* call(getInitialDynamicLink);
  if (!url) return;
  // With the consumer already inside, the link opens at once instead of waiting for the next login
  // to finish.
  if (yield* select(getIsConsumerIn)) yield* put(openDeepLink(url));
  yield* takeEvery(POST_AUTH_FINISHED, function* openAgain() {
    yield* put(openDeepLink(url));
  });
}

function* openWhenReady(url: string): Saga {
  yield* untilConsumerIsIn();
  if (AppState.currentState !== 'active') {
    yield* take(deviceActions.APP_STATE_CHANGE_FINISHED);
    // The session may have ended in the background.
    yield* untilConsumerIsIn();
  }
  yield* put(openDeepLink(url));
}

/**
 * An event channel buffers nothing by default. The expanding buffer keeps links that arrive while
 * the loop below still waits on an earlier one.
 */
const deepLinkChannel = () => eventChannel<string>(onDynamicLink, buffers.expanding());

function* dynamicLinkHandler(): Saga {
  const links = yield* call(deepLinkChannel);
  while (true) yield* call(guard(openWhenReady), yield* takeFrom(links));
}

export function* dynamicLinksSagas(): Saga {
  yield* fork(dynamicLinkHandler);
  yield* fork(guard(initialDeepLinkHandler));
}
