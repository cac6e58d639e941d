import { lazy } from 'react';

import { LMSuspense } from '#/core/sharedComponents/containers/LMSuspense';
import { useDebugMode } from './debugMode';

const KestroDebugPanel = lazy(() => import('./KestroDebugPanel'));

/** Shows the panel of example answers while debug mode is on. */
export const KestroDebugUI = () =>
  useDebugMode().isOn && (
    <LMSuspense>
      <KestroDebugPanel />
    </LMSuspense>
  );
