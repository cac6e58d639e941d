/*
 * Sets the flags for setting up a card, the same everywhere but for the invitation after sign-up.
 */
import type { FeatureSets } from './types';

/**
 * A missing country matches none of these, so setupCardCTA is then false.
 */
const INVITES_AT_SIGN_UP = ['US', 'AU', 'NZ', 'GB'];

export const cardSetUp: FeatureSets = ({ country }) => ({
  both: { 'enable-change-pin': true },
  newest: {
    'use-native-card-pin-flow': true,
    'card-onboarding-experiment-lm-card-benefits': { showInStoreOffers: true },
    'registration-success-screen-card-setup-CTA': {
      setupCardCTA: INVITES_AT_SIGN_UP.some(code => code === country),
    },
  },
});
