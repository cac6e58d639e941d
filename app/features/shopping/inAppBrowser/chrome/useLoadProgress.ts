import { useState } from 'react';
import { useDebouncedCallback } from 'use-debounce';

import { isAndroid } from '#/core/helpers/platform';
import { PROGRESS_UPDATE_DEBOUNCE_WAIT_MS } from '../constants';

/** Feeds `BrowserProgressBar` with `bar`. */
export const useLoadProgress = () => {
  const [isShown, setIsShown] = useState(true);
  const [progress, setProgress] = useState(0);
  const update = useDebouncedCallback(setProgress, PROGRESS_UPDATE_DEBOUNCE_WAIT_MS);
  return {
    bar: { isShown, progress },
    start: () => setIsShown(true),
    advance: (value: number) => {
      // Android tells of a load's start only once the server has answered, but of its progress at once.
      if (isAndroid) setIsShown(value < 1);
      update(value);
    },
    end: () => {
      update.cancel();
      setIsShown(false);
      setProgress(0);
    },
  };
};
