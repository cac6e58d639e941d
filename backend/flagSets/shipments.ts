/*
 * Switches shipment tracking on for every asker, in both sets.
 */
import type { FeatureSets } from './types';

export const shipments: FeatureSets = { both: { 'shipment-tracking': true } };
