import { call, select, take } from '../state/effects';
import type { Saga } from '../state/types';
import { STORE_STACK_DID_MOUNT } from '../stores/actions';
import { getStoreStackDidMount } from '../stores/selectors';
import { openLinkingURL, type OpenLinkOptions } from './openUrl';
import { waitForItsConsumer } from './waitForItsConsumer';

export type LinkEvent = Pick<OpenLinkOptions, 'url' | 'amplitudeEventTag' | 'amplitudeProperties'>;

function* untilShopStands(): Saga {
  if (yield* select(getStoreStackDidMount)) return;
  yield* take(STORE_STACK_DID_MOUNT);
}

/** Opens a link once the consumer has come in and the shop stands, over which its screen opens. */
export function* handleUrlEvent(event: LinkEvent): Saga {
  if (yield* waitForItsConsumer(untilShopStands)) yield* call(openLinkingURL, event);
}
