import { useCallback, useInsertionEffect, useRef } from 'react';

/** React 19.2's own keeps its first closure for ever inside `memo` and `forwardRef`. */
export const useEffectEvent = <Callback extends (...args: never[]) => unknown>(
  callback: Callback,
) => {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  });
  const callLatest = useCallback((...args: never[]) => latest.current(...args), []);
  return callLatest as Callback;
};
