import { NavigationService } from '#/core/navigation/NavigationService';
import type { Action } from '#/core/state/actions';
import { call } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { untilShopStands, waitForItsConsumer } from '#/features/service/links/waitForItsConsumer';
import { keepPicture } from '#/platform/views/keptPicture';
import type { SHOW_MARKETING_MESSAGE } from './actions';
import type { MarketingMessage } from './types';

const toText = (value: unknown) => (typeof value === 'string' ? value : '');

/** Nothing where a text is missing without which the sheet makes no sense. */
const readMessage = (payload: Record<string, unknown>): MarketingMessage | undefined => {
  const message = {
    headline: toText(payload.headline),
    bodyContent: toText(payload.bodyContent),
    ctaTitle: toText(payload.ctaTitle),
    ctaLink: toText(payload.ctaLink),
  };
  if (Object.values(message).includes('')) return undefined;
  return { ...message, finePrint: toText(payload.finePrint) };
};

/** Opens a message of the marketing service over the shop, for the consumer to whom it came. */
export function* doShowMarketingMessage({ payload }: Action<typeof SHOW_MARKETING_MESSAGE>): Saga {
  const message = readMessage(payload);
  if (!message) return;
  const pictureUrl = toText(payload.heroImage);
  let heroImage: string | null = null;
  const isItsConsumerIn = yield* waitForItsConsumer(function* untilReady() {
    if (pictureUrl) heroImage = yield* call(keepPicture, pictureUrl);
    yield* untilShopStands();
  });
  if (isItsConsumerIn)
    NavigationService.navigate('messagingBottomSheet', {
      message: { ...message, heroImage: heroImage ?? undefined },
    });
}
