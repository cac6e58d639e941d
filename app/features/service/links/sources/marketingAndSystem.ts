import { eventChannel } from 'redux-saga';

import { APP_DID_MOUNT } from '#/core/state/appDidMount';
import { call, fork, select, takeEvery, takeEveryFrom } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import { getStore } from '#/core/state/storeHolder';
import type { Saga } from '#/core/state/types';
import { showMarketingMessage } from '#/features/account/inbox/actions';
import { getIterableInitUrl } from '#/features/comingIn/launch/selectors';
import { marketing } from '#/platform/measuring/marketing';
import { getInitialURL, onLink } from '#/platform/system/linking';
import { ITERABLE_DEEPLINK_OPEN } from '../actions';
import { branchFilter, firebaseFilter, plaidFilter } from '../addresses/hosts';
import { handleUrlEvent, type LinkEvent } from './handleUrlEvent';

const comesAnotherWay = (url: string) =>
  firebaseFilter(url) || branchFilter(url) || plaidFilter(url);

const toEvent = (
  url: string,
  source: string,
  content: Record<string, unknown> = {},
): LinkEvent => ({
  url,
  amplitudeEventTag: ITERABLE_DEEPLINK_OPEN,
  amplitudeProperties: { source, content },
});

/** Links of marketing messages and of the phone's system. */
const iterableListener = (apiKey: string) =>
  eventChannel<LinkEvent>(emit => {
    marketing.initialize({
      apiKey,
      inAppHandler: ({ customPayload }) => {
        if (customPayload?.customDisplay !== true) return true;
        const { deepLink } = customPayload;
        if (deepLink && typeof deepLink === 'string') {
          emit(toEvent(deepLink, 'unknown', { type: 'InAppMessage.deepLink' }));
        } else {
          getStore().dispatch(showMarketingMessage(customPayload));
        }
        return false;
      },
      urlHandler: (url, { source = 'unknown', action }) => {
        emit(toEvent(url, source, action));
        return true;
      },
    });

    return onLink(url => emit(toEvent(url, 'unknown', { type: 'Linking.addEventListener' })));
  });

function* openLink(event: LinkEvent): Saga {
  if (!comesAnotherWay(event.url)) yield* handleUrlEvent(event);
}

function* openStartingLink(): Saga {
  const url = yield* call(getInitialURL);
  if (url) yield* openLink(toEvent(url, 'unknown', { type: 'Linking.getInitialURL' }));
}

export function* iterableSagas(): Saga {
  const apiKey = yield* select(getIterableInitUrl);
  yield* takeEveryFrom(yield* call(iterableListener, apiKey ?? ''), openLink);
  yield* fork(guard(openStartingLink));
  // Android may end the view while the app runs on, and start the next one by another link.
  yield* takeEvery(APP_DID_MOUNT, openStartingLink);
}
