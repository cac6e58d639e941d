/*
 * Guests get no inbox flag; signed-in consumers get it in both sets.
 */
import type { FeatureSets } from './types';

export const inbox: FeatureSets = ({ anonymous }) =>
  anonymous ? {} : { both: { 'notifications-inbox': true } };
