import { useEffect, useState } from 'react';

/** True from the frame after the first. An effect alone may run before anything is on the screen. */
export const useIsPainted = () => {
  const [isPainted, setIsPainted] = useState(false);
  useEffect(() => {
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => setIsPainted(true));
    });
    return () => cancelAnimationFrame(frame);
  }, []);
  return isPainted;
};
