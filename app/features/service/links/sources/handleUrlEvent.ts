import { untilProfileStands } from '#/core/analytics/untilProfileStands';
import { call } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { opensHelpDesk } from '../openDeepLink';
import { openLinkingURL, type OpenLinkOptions } from '../openUrl';
import { untilShopStands, waitForItsConsumer, waitForItsScreen } from '../waitForItsConsumer';

export type LinkEvent = Pick<OpenLinkOptions, 'url' | 'amplitudeEventTag' | 'amplitudeProperties'>;

/** Opens a link once the consumer has come in and the shop stands, over which its screen opens. */
export function* handleUrlEvent(event: LinkEvent): Saga {
  const isItsConsumerIn = yield* waitForItsConsumer(function* untilReady() {
    yield* untilShopStands();
    if (opensHelpDesk(event.url)) yield* untilProfileStands();
  });
  if (isItsConsumerIn && (yield* waitForItsScreen(event.url))) yield* call(openLinkingURL, event);
}
