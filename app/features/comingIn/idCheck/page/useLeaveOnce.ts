import { useRef } from 'react';

/** Of a screen's ways out only the first press counts: a second would close what the waiting flow opens next. */
export const useLeaveOnce = () => {
  const hasLeft = useRef(false);
  return (leave: () => void) => () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    leave();
  };
};
