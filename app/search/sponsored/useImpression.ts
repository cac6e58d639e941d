import { useEffect } from 'react';

import { fireImpression } from '../../ads/tracking';
import { useEffectEvent } from '../../helpers/useEffectEvent';
import { useAppStore } from '../../state/hooks';
import type { RootState } from '../../state/types';

/** Once for an ad that is drawn, and again only when another takes its place. */
export const useImpression = (url: string | undefined, onSeen: (state: RootState) => void) => {
  const store = useAppStore();
  const report = useEffectEvent(() => onSeen(store.getState()));
  useEffect(() => {
    fireImpression(url);
    report();
  }, [url]);
};
