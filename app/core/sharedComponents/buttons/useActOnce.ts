import { useRef, useState } from 'react';

/**
 * For a press that must not count twice, such as a payment. Further presses are dropped until the promise that
 * `act` may return has settled and `isBusy` is false. A flow in the store must raise `isBusy` with its first action.
 */
export const useActOnce = <Args extends unknown[]>(
  act: (...args: Args) => unknown,
  isBusy = false,
) => {
  // The ref knows of a press at once; the state only with the drawing that also knows the new `isBusy`.
  const begun = useRef(0);
  const [{ ended, isWaiting }, setProgress] = useState({ ended: 0, isWaiting: false });

  const run = async (args: Args) => {
    begun.current += 1;
    setProgress({ ended, isWaiting: true });
    try {
      await act(...args);
    } finally {
      setProgress({ ended: ended + 1, isWaiting: false });
    }
  };
  const actOnce = (...args: Args) => {
    if (!isBusy && begun.current === ended) void run(args);
  };
  return [actOnce, isWaiting || isBusy] as const;
};
