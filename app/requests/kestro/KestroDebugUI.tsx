import { Suspense, lazy } from 'react';

import { useDebugMode } from './debugMode';

const KestroDebugPanel = lazy(() => import('./KestroDebugPanel'));

/** Shows the panel of example answers while debug mode is on. */
export const KestroDebugUI = () =>
  useDebugMode().isOn && (
    <Suspense fallback={null}>
      <KestroDebugPanel />
    </Suspense>
  );
