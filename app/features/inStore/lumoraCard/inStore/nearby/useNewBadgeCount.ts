import { useLayoutEffect } from 'react';

import { useAsyncStorageNumberState } from '#/core/helpers/asyncStorageState';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';

const SHOWINGS_AS_NEW = 5;

/** Counts this mounting as a showing, if it `counts` at the moment when the counter has been read. */
export const useNewBadgeCount = (storageKey: string, counts = true) => {
  const [count, setCount, isReading] = useAsyncStorageNumberState(storageKey, 0);
  const raise = useEffectEvent(() => {
    if (counts) setCount(count + 1);
  });
  // Before the paint, or the sixth showing would flash the badge.
  useLayoutEffect(() => {
    if (!isReading) raise();
  }, [isReading]);
  return { isNew: count <= SHOWINGS_AS_NEW, isReading };
};
