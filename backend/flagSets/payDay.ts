/*
 * Switches the preferred payment day on for everybody, in both sets.
 */
import type { FeatureSets } from './types';

export const payDay: FeatureSets = { both: { 'preferred-payment-day-enabled-app': true } };
