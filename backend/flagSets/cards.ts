import type { FeatureSets } from './types';

export const cards: FeatureSets = { newest: { '3DS-enabled': true } };
