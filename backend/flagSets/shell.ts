import type { FeatureSets } from './types';

export const shell: FeatureSets = {
  both: { 'screen-analytics-logging': true },
  newest: { 'my-lumora-tab': true },
};
