import { useEffect } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { useAppStore } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { fireImpression } from '#/features/shopping/ads/tracking';

/** Once for an ad that is drawn, and again only when another takes its place. */
export const useImpression = (url: string | undefined, onSeen: (state: RootState) => void) => {
  const store = useAppStore();
  const report = useEffectEvent(() => onSeen(store.getState()));
  useEffect(() => {
    fireImpression(url);
    report();
  }, [url]);
};
