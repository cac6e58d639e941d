import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';

import { afterInteractions } from '#/core/helpers/afterInteractions';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';

interface Options {
  count: number;
  /** Read when the timer starts, which is at first, when the count changes and at `goOn`. */
  isOn: boolean;
  seconds: number;
  scrollTo: (page: number) => void;
}

/** A carousel's current page: the timer's until a drag, then the scroll offset's until the timer goes on. */
export const useAutoAdvance = ({ count, isOn, seconds, scrollTo }: Options) => {
  const [page, setPage] = useState(0);
  const [isAuto, setIsAuto] = useState(false);
  /** The count at the last drag: other pages start anew. */
  const [stoppedAt, setStoppedAt] = useState<number>();
  const isStopped = stoppedAt === count;
  /** None in the content editor, which shows carousels outside of any screen. */
  const navigation = use(NavigationContext);

  const advance = useEffectEvent(() => {
    if (navigation?.isFocused() === false) return;
    const next = (page + 1) % count;
    setIsAuto(true);
    setPage(next);
    scrollTo(next);
  });
  const start = useEffectEvent(() =>
    isOn ? setInterval(() => advance(), seconds * 1000) : undefined,
  );

  useEffect(() => {
    if (count < 2 || isStopped) return undefined;
    let timer: ReturnType<typeof start>;
    const callOff = afterInteractions(() => {
      timer = start();
    });
    return () => {
      callOff();
      clearInterval(timer);
    };
  }, [count, isStopped]);

  return {
    page,
    /** The timer turned the page last. */
    isAuto,
    follow: (scrolledTo: number) => {
      if (!isAuto) setPage(Math.max(0, Math.min(scrolledTo, count - 1)));
    },
    stop: () => {
      setStoppedAt(count);
      setIsAuto(false);
    },
    goOn: () => setStoppedAt(undefined),
  };
};
