/*
 * Shows the badge of the unique carousel during its first showings.
 */
import { IN_STORE_UNIQUE_CAROUSEL_SEEN_COUNT } from '#/core/constants/storageKeys';
import { s } from '#/core/styles/tachyons';
import { NewBadge } from '#/features/shopping/stores/cards/NewBadge';
import { useNewBadgeCount } from './useNewBadgeCount';

export const UniqueCarouselNewBadge = () => {
  // Mounting this counts as a showing, so it belongs only in that carousel's header.
  const { isNew, isReading } = useNewBadgeCount(IN_STORE_UNIQUE_CAROUSEL_SEEN_COUNT);
  // The count is 0 until it is read, which would pass as new.
  return isNew && !isReading ? <NewBadge style={s.mh2} /> : null;
};
