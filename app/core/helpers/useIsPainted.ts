import { useEffect, useState } from 'react';

/**
 * True from the frame after the first, or after the one that draws what the caller has waited for. An effect alone may
 * run before anything is on the screen.
 */
export const useIsPainted = (isDrawn = true) => {
  const [isPainted, setIsPainted] = useState(false);
  useEffect(() => {
    if (!isDrawn) return undefined;
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => setIsPainted(true));
    });
    return () => cancelAnimationFrame(frame);
  }, [isDrawn]);
  return isPainted;
};
