/*
 * Card reports are on in both sets, 3DS in the newest.
 */
import type { FeatureSets } from './types';

export const cards: FeatureSets = {
  both: { 'report-card': true },
  newest: { '3DS-enabled': true },
};
