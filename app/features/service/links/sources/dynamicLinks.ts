import { AppState } from 'react-native';
import { eventChannel } from 'redux-saga';

import { untilProfileStands } from '#/core/analytics/untilProfileStands';
import { call, fork, put, select, take, takeEvery, takeEveryFrom } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import type { Saga } from '#/core/state/types';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import { POST_AUTH_FINISHED } from '#/features/comingIn/launch/actions';
import { deviceActions } from '#/features/service/device/actions';
import { getInitialDynamicLink, onDynamicLink } from '#/platform/services/dynamicLinks';
import { openDeepLink } from '../actions';
import { opensHelpDesk } from '../openDeepLink';
import { getIsConsumerIn } from '../selectors';
import { waitForItsConsumer } from '../waitForItsConsumer';

const open = untilSignOut(function* openOnceReady(url: string): Saga {
  if (opensHelpDesk(url)) yield* untilProfileStands();
  yield* put(openDeepLink(url));
});

/** The link that started the app opens after each login of this run. */
function* initialDeepLinkHandler(): Saga {
  const url = yield* call(getInitialDynamicLink);
  if (!url) return;
  if (yield* select(getIsConsumerIn)) yield* open(url);
  yield* takeEvery(POST_AUTH_FINISHED, () => open(url));
}

function* untilAppIsSeen(): Saga {
  if (AppState.currentState !== 'active') yield* take(deviceActions.APP_STATE_CHANGE_FINISHED);
}

function* dynamicLinkHandler(url: string): Saga {
  if (yield* waitForItsConsumer(untilAppIsSeen)) yield* open(url);
}

const deepLinkChannel = () => eventChannel<string>(onDynamicLink);

export function* dynamicLinksSagas(): Saga {
  yield* takeEveryFrom(yield* call(deepLinkChannel), dynamicLinkHandler);
  yield* fork(guard(initialDeepLinkHandler));
}
