import { call, select, take } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { STORE_STACK_DID_MOUNT } from '#/features/shopping/stores/actions';
import { getStoreStackDidMount } from '#/features/shopping/stores/selectors';
import { openLinkingURL, type OpenLinkOptions } from '../openUrl';
import { waitForItsConsumer } from '../waitForItsConsumer';

export type LinkEvent = Pick<OpenLinkOptions, 'url' | 'amplitudeEventTag' | 'amplitudeProperties'>;

function* untilShopStands(): Saga {
  if (yield* select(getStoreStackDidMount)) return;
  yield* take(STORE_STACK_DID_MOUNT);
}

/** Opens a link once the consumer has come in and the shop stands, over which its screen opens. */
export function* handleUrlEvent(event: LinkEvent): Saga {
  if (yield* waitForItsConsumer(untilShopStands)) yield* call(openLinkingURL, event);
}
