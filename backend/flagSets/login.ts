/*
 * Adds login by phone number in the newest set alone.
 */
import type { FeatureSets } from './types';

export const login: FeatureSets = {
  both: { 'frites-countries-enabled-uk-variant': true, 'privacy-cookies-screen': true },
  newest: { 'login-with-phone-number': true },
};
