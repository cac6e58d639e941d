import { useEffect, useState } from 'react';

import { afterInteractions } from './afterInteractions';

/** Milliseconds, however long the network takes. */
const LONGEST_WAIT = 1000;

/** Two frames on, what was drawn is on the screen. */
const afterPaint = (run: () => void) => {
  let callOff = () => {};
  let frame = requestAnimationFrame(() => {
    frame = requestAnimationFrame(() => {
      callOff = afterInteractions(run);
    });
  });
  return () => {
    cancelAnimationFrame(frame);
    callOff();
  };
};

/** For what lies below the fold: true once what is in sight has loaded and is painted, and the app has a free moment. */
export const useHadFreeMoment = (isLoading = false) => {
  const [hadOne, setHadOne] = useState(false);
  useEffect(() => {
    const takeIt = () => setHadOne(true);
    if (!isLoading) return afterPaint(takeIt);
    const timer = setTimeout(takeIt, LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [isLoading]);
  return hadOne;
};
