/*
 * The in-store directory is on in both sets, the permission prompt in the newest.
 */
import type { FeatureSets } from './types';

export const locations: FeatureSets = {
  both: { 'shop-directory-in-store': true },
  newest: { 'location-permissions-prompt': true },
};
