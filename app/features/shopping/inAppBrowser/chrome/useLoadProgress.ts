import { useState } from 'react';
import { useDebouncedCallback } from 'use-debounce';

import { PROGRESS_UPDATE_DEBOUNCE_WAIT_MS } from '../constants';

/** Feeds `BrowserProgressBar` with `bar`. */
export const useLoadProgress = () => {
  const [isShown, setIsShown] = useState(true);
  const [progress, setProgress] = useState(0);
  const advance = useDebouncedCallback(setProgress, PROGRESS_UPDATE_DEBOUNCE_WAIT_MS);
  return {
    bar: { isShown, progress },
    start: () => setIsShown(true),
    advance,
    end: () => {
      advance.cancel();
      setIsShown(false);
      setProgress(0);
    },
  };
};
