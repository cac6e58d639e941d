import type { FeatureSets } from './types';

export const serviceCard: FeatureSets = {
  both: { 'lumora-card-on-foreground': true, 'samsung-pay': true },
  newest: { 'enable-card-cache': true },
};
