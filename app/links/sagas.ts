/*
 * Carries out the link actions of the store. A link from a notification first waits for a login
 * where there is none, then becomes an ordinary openDeepLink action. That action opens a screen or
 * a route, reports the link as handled and dispatches the further actions it may carry.
 */
import { call, put, select, take, takeLatest } from 'redux-saga/effects';

import { getIsAuthenticated } from '../auth/selectors';
import { POST_AUTH_FINISHED } from '../launch/actions';
import { guard } from '../state/sagaHelpers';
import type { AnyAction, Saga } from '../state/types';
import {
  deepLinkHandled,
  OPEN_DEEP_LINK,
  OPEN_DEEP_LINK_NOTIFICATION,
  openDeepLink,
} from './actions';
import { isDeepLink } from './deepLinkHelpers';
import { getLinkActions, parseLinkJson } from './linkActions';
import { openDeepLink as openScreen } from './openDeepLink';
import { openRoute } from './openRoute';
import { getRouteFromLink } from './query';

/** Dynamic links and those of push messages may ask for more than their address says. */
function* doOpenDeepLink({ deepLink }: AnyAction): Saga {
  const { route, state, actions, params } = getRouteFromLink(deepLink);
  // An address that is itself a deep link takes precedence over its route parameter. With neither,
  // nothing opens, yet the link is still reported as handled.
  if (isDeepLink(deepLink)) yield call(openScreen, deepLink);
  else if (route) yield call(openRoute, route);
  yield put(deepLinkHandled(params, parseLinkJson(state)));
  for (const action of getLinkActions(actions)) yield put(action);
}

function* doOpenDeepLinkNotification({ payload }: AnyAction): Saga {
  const url: unknown = payload?.url;
  // The payload is untyped, so a notification without a text address ends here.
  if (typeof url !== 'string') return;
  if (!(yield select(getIsAuthenticated))) yield take(POST_AUTH_FINISHED);
  yield put(openDeepLink(url));
}

export function* deepLinkingRoot(): Saga {
  // A newer notification cancels one that still waits for the login, so only the last address
  // opens afterwards.
  yield takeLatest(OPEN_DEEP_LINK_NOTIFICATION, guard(doOpenDeepLinkNotification));
  yield takeLatest(OPEN_DEEP_LINK, guard(doOpenDeepLink));
}
