import { lazy } from 'react';

import { LMSuspense } from '#/core/sharedComponents/containers/LMSuspense';
import { useAppSelector } from '#/core/state/hooks';
import { getLoyaltyV2FeaturedOffersEnabled } from '../selectors';

const LoyaltyOfferSections = lazy(async () => ({
  default: (await import('./LoyaltyOfferSections')).LoyaltyOfferSections,
}));

/** The program's offers on the shop tab. */
export const LoyaltyOffersContainer = () =>
  useAppSelector(getLoyaltyV2FeaturedOffersEnabled) ? (
    <LMSuspense>
      <LoyaltyOfferSections screenContext="shopTab" />
    </LMSuspense>
  ) : null;
