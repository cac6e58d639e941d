/*
 * Sets app-wide flags; the optional upgrade notice is for the trials alone.
 */
import type { FeatureSets } from './types';

export const shell: FeatureSets = {
  both: { 'screen-analytics-logging': true },
  newest: { 'my-lumora-tab': true },
  trials: { 'app-version-check': { optionalUpgrade: '99.0.0', showOptionalUpgradeCount: 1 } },
};
