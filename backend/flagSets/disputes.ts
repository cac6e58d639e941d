/*
 * Switches on problem reports and returns for every asker, in both sets.
 */
import type { FeatureSets } from './types';

export const disputes: FeatureSets = {
  both: {
    'report-problem-button': true,
    'report-problem-consumer-lending': true,
    'return-order-for-consumer-lending-enabled': true,
  },
};
