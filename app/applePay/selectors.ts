import { isFeatureFlagEnabled } from '../featureFlags/readFlags';
import type { RootState } from '../shell/types';

/** Whether payments go through the first of the two merchant accounts. */
export const isWorldPayFeatureEnabled = (state: RootState): boolean =>
  isFeatureFlagEnabled(state, 'apple-pay-world-pay');
