import { useCallback, useEffect, useRef } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { GHOST_CARD_CATEGORY_SLUG } from '#/features/shopping/singleUseCard/constants';

const logView = (hasScrolled: boolean) =>
  amplitudeClient.logEventWithProps('Single Use Card - Viewed Carousel', { hasScrolled });

/** The row of single-use-card stores tells when it shows, and when it is first dragged. */
export const useGhostCardCarouselLogging = ({ slug }: { slug?: string }) => {
  const isGhostCard = slug === GHOST_CARD_CATEGORY_SLUG;
  const hasScrolled = useRef(false);
  useEffect(() => {
    if (isGhostCard) logView(false);
  }, [isGhostCard]);
  const onScrollEndDrag = useCallback(() => {
    if (!hasScrolled.current) logView(true);
    hasScrolled.current = true;
  }, []);
  return { onScrollEndDrag: isGhostCard ? onScrollEndDrag : undefined };
};
