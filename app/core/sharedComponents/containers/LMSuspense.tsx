// oxlint-disable-next-line no-restricted-imports
import { type ReactNode, Suspense, useEffect, useReducer } from 'react';

interface Props {
  fallback?: ReactNode;
  children?: ReactNode;
}

/** Long enough for a screen to slide in undisturbed. */
const PATIENCE = 500;

const Waiting = ({ onOverdue, children }: { onOverdue: () => void; children: ReactNode }) => {
  useEffect(() => {
    const timer = setInterval(onOverdue, PATIENCE);
    return () => clearInterval(timer);
  }, [onOverdue]);
  return children;
};

/**
 * React draws what has finished loading at its lowest priority, which never runs out, and starts over at every other
 * update. Beside an animation that updates at every frame, a slow phone would never get to the end. So a boundary
 * that still waits is drawn anew now and then by an ordinary update, which nothing interrupts.
 */
export const LMSuspense = ({ fallback = null, children }: Props) => {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  return (
    <Suspense fallback={<Waiting onOverdue={redraw}>{fallback}</Waiting>}>{children}</Suspense>
  );
};
