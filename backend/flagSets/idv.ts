/*
 * In-store checks are on in both sets, changing details in the newest.
 */
import type { FeatureSets } from './types';

export const idv: FeatureSets = {
  both: { 'in-store-idv': true },
  newest: { 'membership-allow-change-details': true },
};
