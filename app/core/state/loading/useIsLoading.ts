import { useEffect, useState } from 'react';

import { useAppSelector } from '../hooks';
import { IsLoading } from './selectors';

/** Milliseconds that a screen has to start its request before it stops counting as loading. */
const SETTLING_TIME = 100;

/**
 * Whether one of the requests is running. A screen that starts its request when it mounts counts as loading
 * from its first frame on; with `initial` only the running requests count.
 */
export const useIsLoading = (types: string | readonly string[], initial = false): boolean => {
  const [settled, setSettled] = useState(initial);
  const list = typeof types === 'string' ? [types] : types;
  const pending = useAppSelector(state => list.some(type => IsLoading(state, type)));

  if (pending && !settled) setSettled(true);

  useEffect(() => {
    if (settled) return undefined;
    const timer = setTimeout(() => setSettled(true), SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [settled]);

  return !settled || pending;
};
