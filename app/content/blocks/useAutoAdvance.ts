import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { afterInteractions } from '../../helpers/afterInteractions';

interface Options {
  count: number;
  /** Read when the timer starts, which is at first and when the count changes. */
  isOn: boolean;
  seconds: number;
  scrollTo: (page: number) => void;
}

/** A carousel's current page: the timer's until the first drag, the scroll offset's from then on. */
export const useAutoAdvance = ({ count, isOn, seconds, scrollTo }: Options) => {
  const [page, setPage] = useState(0);
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const isAuto = useRef(false);

  const stop = () => {
    clearInterval(timer.current);
    isAuto.current = false;
  };
  const advance = useEffectEvent(() => {
    const next = (page + 1) % count;
    isAuto.current = true;
    setPage(next);
    scrollTo(next);
  });
  const start = useEffectEvent(() => {
    if (isOn) timer.current = setInterval(() => advance(), seconds * 1000);
  });

  useEffect(() => {
    if (count < 2) return undefined;
    const callOff = afterInteractions(() => start());
    return () => {
      callOff();
      stop();
    };
  }, [count]);

  const follow = (scrolledTo: number) => {
    if (!isAuto.current) setPage(Math.max(0, Math.min(scrolledTo, count - 1)));
  };
  return { page, follow, stop };
};
