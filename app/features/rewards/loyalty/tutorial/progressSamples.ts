import type { CountryCode } from '#/core/constants/regions';

interface ProgressSample {
  pointsToNextOffer: number;
  nextTier: string;
  pointsToNextTier: number;
  /** Of the second milestone; the first is an offer. */
  tierLabelId: string;
}

const OFFER = 'loyaltyV2.hubTutorial.progress.offer';

const OCEANIA: ProgressSample = {
  pointsToNextOffer: 100,
  nextTier: 'Platinum',
  pointsToNextTier: 400,
  tierLabelId: OFFER,
};

const BY_COUNTRY: Partial<Record<CountryCode, ProgressSample>> = {
  US: {
    pointsToNextOffer: 50,
    nextTier: 'Diamond',
    pointsToNextTier: 200,
    tierLabelId: 'loyaltyV2.hubTutorial.progress.offerAndTier',
  },
  GB: {
    pointsToNextOffer: 150,
    nextTier: 'Diamond',
    pointsToNextTier: 200,
    tierLabelId: 'loyaltyV2.hubTutorial.progress.tier',
  },
  AU: OCEANIA,
  NZ: OCEANIA,
};

const ANYWHERE_ELSE: ProgressSample = {
  pointsToNextOffer: 100,
  nextTier: 'Diamond',
  pointsToNextTier: 200,
  tierLabelId: OFFER,
};

export const getProgressSample = (country?: string | null) =>
  BY_COUNTRY[country as CountryCode] ?? ANYWHERE_ELSE;
