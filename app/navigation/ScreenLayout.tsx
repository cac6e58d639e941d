import { type ReactNode, Suspense } from 'react';

/** Screens load when they are first opened; until then their card is empty. */
export const ScreenLayout = ({ children }: { children: ReactNode }) => (
  <Suspense fallback={null}>{children}</Suspense>
);
