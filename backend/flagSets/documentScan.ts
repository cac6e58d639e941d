import type { FeatureSets } from './types';

/** The redesign's flag would restyle New Zealand's results too. */
export const documentScan: FeatureSets = ({ country }) => ({
  both: { 'enable-passport-for-hard-id-verification': true },
  newest: country === 'GB' ? { 'uk-id-registration-redesign-v1': true } : undefined,
});
