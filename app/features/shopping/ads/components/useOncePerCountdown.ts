import { useCallback, useRef } from 'react';

import type { AdEventRecord } from '../types';

/**
 * An ended countdown says so every second, and the service may go on sending its ad.
 * For a carousel that reloads at the end, and that stays mounted meanwhile.
 */
export const useOncePerCountdown = (onEnd: () => void) => {
  const ended = useRef(new Set<string>());
  return useCallback(
    ({ adId, endtime }: AdEventRecord) => {
      const countdown = `${adId} ${endtime}`;
      if (ended.current.has(countdown)) return;
      ended.current.add(countdown);
      onEnd();
    },
    [onEnd],
  );
};
