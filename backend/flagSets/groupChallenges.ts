/*
 * Switches group challenges on for signed-in consumers, in just the countries that have
 * challenges.
 */
import { COUNTRIES } from '../groupChallenges/challenges';
import type { FeatureSets } from './types';

export const groupChallenges: FeatureSets = ({ anonymous, country }) =>
  !anonymous && COUNTRIES.includes(country ?? '')
    ? { both: { 'group-point-challenges': true } }
    : {};
