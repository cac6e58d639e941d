import type { Action } from '#/core/state/actions';
import { call, put, takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  deepLinkHandled,
  OPEN_DEEP_LINK,
  OPEN_DEEP_LINK_NOTIFICATION,
  openDeepLink,
} from './actions';
import { getRouteFromLink } from './addresses/query';
import { openInAppPath } from './inAppPaths/openInAppPath';
import { getLinkActions, parseLinkJson } from './linkActions';
import { openDeepLink as openScreen } from './openDeepLink';
import { isDeepLink } from './readDeepLink';
import { waitForItsConsumer, waitForItsScreen } from './waitForItsConsumer';

/** Dynamic links and those of push messages may ask for more than their address says. */
function* doOpenDeepLink({ deepLink }: Action<typeof OPEN_DEEP_LINK>): Saga {
  if (!(yield* waitForItsScreen(deepLink))) return;
  const { route, state, actions, params } = getRouteFromLink(deepLink);
  if (isDeepLink(deepLink)) yield* call(openScreen, deepLink);
  else if (route) yield* call(openInAppPath, route);
  yield* put(deepLinkHandled(params, parseLinkJson(state)));
  for (const action of getLinkActions(actions)) yield* put(action);
}

function* doOpenDeepLinkNotification({
  payload,
}: Action<typeof OPEN_DEEP_LINK_NOTIFICATION>): Saga {
  const url = payload?.url;
  if (typeof url !== 'string') return;
  if (yield* waitForItsConsumer()) yield* put(openDeepLink(url));
}

export function* deepLinkingRoot(): Saga {
  yield* takeLatest(OPEN_DEEP_LINK_NOTIFICATION, doOpenDeepLinkNotification);
  yield* takeLatest(OPEN_DEEP_LINK, doOpenDeepLink);
}
