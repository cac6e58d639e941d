/*
 * Turns dynamic links into openDeepLink actions. A link that arrives during the run waits through
 * waitForItsConsumer, with the app coming into view as a further condition, and is dropped when
 * that wait gives a falsy answer. The link that started the app is fetched separately and kept for
 * later logins.
 */
import { AppState } from 'react-native';
import { eventChannel } from 'redux-saga';

import { getInitialDynamicLink, onDynamicLink } from '../../../platform/services/dynamicLinks';
import { deviceActions } from '../../device/actions';
import { POST_AUTH_FINISHED } from '../../launch/actions';
import { call, fork, put, select, take, takeEvery, takeEveryFrom } from '../../state/effects';
import { guard } from '../../state/sagaHelpers';
import type { Saga } from '../../state/types';
import { openDeepLink } from '../actions';
import { getIsConsumerIn } from '../selectors';
import { waitForItsConsumer } from '../waitForItsConsumer';

/** The link that started the app opens after each login of this run. */
function* initialDeepLinkHandler(): Saga {
  const url = yield* call(getInitialDynamicLink);
  if (!url) return;
  // This covers a login that is already complete; the watcher below covers the ones that finish
  // later.
  if (yield* select(getIsConsumerIn)) yield* put(openDeepLink(url));
  yield* takeEvery(POST_AUTH_FINISHED, function* openAgain() {
    yield* put(openDeepLink(url));
  });
}

/**
 * Returns at once when the app is active. Otherwise it resumes after the app's next finished
 * change of state.
 */
function* untilAppIsSeen(): Saga {
  if (AppState.currentState !== 'active') yield* take(deviceActions.APP_STATE_CHANGE_FINISHED);
}

function* dynamicLinkHandler(url: string): Saga {
  if (yield* waitForItsConsumer(untilAppIsSeen)) yield* put(openDeepLink(url));
}

const deepLinkChannel = () => eventChannel<string>(onDynamicLink);

export function* dynamicLinksSagas(): Saga {
  yield* takeEveryFrom(yield* call(deepLinkChannel), dynamicLinkHandler);
  yield* fork(guard(initialDeepLinkHandler));
}
