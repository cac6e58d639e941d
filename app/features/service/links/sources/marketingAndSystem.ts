import { eventChannel } from 'redux-saga';

import { call, select, takeEveryFrom } from '#/core/state/effects';
import { getStore } from '#/core/state/storeHolder';
import type { Saga } from '#/core/state/types';
import { showMarketingMessage } from '#/features/account/inbox/actions';
import { getIterableInitUrl } from '#/features/comingIn/launch/selectors';
import { recordError } from '#/platform/measuring/crashLog';
import { marketing } from '#/platform/measuring/marketing';
import { getInitialURL, onLink } from '#/platform/system/linking';
import { ITERABLE_DEEPLINK_OPEN } from '../actions';
import { branchFilter, firebaseFilter, plaidFilter } from '../addresses/hosts';
import { handleUrlEvent, type LinkEvent } from './handleUrlEvent';

const comesAnotherWay = (url: string) =>
  firebaseFilter(url) || branchFilter(url) || plaidFilter(url);

/** Links of marketing messages and of the phone's system. */
const iterableListener = (apiKey: string) =>
  eventChannel<LinkEvent>(emit => {
    const send = (url: string, source: string, content: Record<string, unknown> = {}) => {
      if (comesAnotherWay(url)) return;
      emit({
        url,
        amplitudeEventTag: ITERABLE_DEEPLINK_OPEN,
        amplitudeProperties: { source, content },
      });
    };

    marketing.initialize({
      apiKey,
      inAppHandler: ({ customPayload }) => {
        if (customPayload?.customDisplay !== true) return true;
        const { deepLink } = customPayload;
        if (deepLink && typeof deepLink === 'string') {
          send(deepLink, 'unknown', { type: 'InAppMessage.deepLink' });
        } else {
          getStore().dispatch(showMarketingMessage(customPayload));
        }
        return false;
      },
      urlHandler: (url, { source = 'unknown', action }) => {
        send(url, source, action);
        return true;
      },
    });

    getInitialURL()
      .then(url => url && send(url, 'unknown', { type: 'Linking.getInitialURL' }))
      .catch(recordError);
    return onLink(url => send(url, 'unknown', { type: 'Linking.addEventListener' }));
  });

export function* iterableSagas(): Saga {
  const apiKey = yield* select(getIterableInitUrl);
  yield* takeEveryFrom(yield* call(iterableListener, apiKey ?? ''), handleUrlEvent);
}
