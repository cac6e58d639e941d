/*
 * Shows a "new" badge that depends on a stored count.
 */
import { IN_STORE_UNIQUE_CAROUSEL_SEEN_COUNT } from '../../../constants/storageKeys';
import { NewBadge } from '../../../stores/cards/NewBadge';
import { s } from '../../../styles/tachyons';
import { useNewBadgeCount } from './useNewBadgeCount';

export const UniqueCarouselNewBadge = () => {
  // Held back while the count is being read, so it can't flash up and vanish.
  const { isNew, isReading } = useNewBadgeCount(IN_STORE_UNIQUE_CAROUSEL_SEEN_COUNT);
  return isNew && !isReading ? <NewBadge style={s.mh2} /> : null;
};
