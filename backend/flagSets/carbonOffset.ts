/*
 * Switches carbon offsetting on for signed-in consumers in both sets.
 */
import type { FeatureSets } from './types';

export const carbonOffset: FeatureSets = ({ anonymous }) =>
  anonymous ? {} : { both: { 'carbon-offset-enabled': true } };
