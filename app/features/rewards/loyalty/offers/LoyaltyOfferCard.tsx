import { memo } from 'react';
import { TouchableOpacity } from 'react-native';

import { getIsLoyaltyClaimableOffersEnabled } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { getOffersRedesignEnabled } from '../selectors';
import { LOYALTY_OFFERS_STATUSES, type LoyaltyOffer } from '../types';
import { LoyaltyOfferCardV1 } from './LoyaltyOfferCardV1';
import { LoyaltyOfferCardV2 } from './LoyaltyOfferCardV2';
import { getIsUnlocked } from './offerRules';
import { pressOfferCard } from './pressOfferCard';
import type { ViewedOffersRef } from './useViewedOffers';

interface Props {
  offer: LoyaltyOffer;
  /** In its list, from 0. */
  position: number;
  /** Names the place for the sheets and the events. */
  screenContext: string;
  isEnrolled: boolean;
  availableOffersCurrentCycle: number;
  /** Of the list that holds the card. */
  viewed?: ViewedOffersRef;
  /** Makes the card a sample, which can't be pressed. */
  tutorialMode?: boolean;
}

const { EXPIRED, REDEEMED } = LOYALTY_OFFERS_STATUSES;
const NONE_VIEWED = { viewedOffersIds: [], hasScrolled: false };

export const LoyaltyOfferCard = memo(function LoyaltyOfferCard({
  offer,
  viewed,
  tutorialMode = false,
  ...place
}: Props) {
  const isRedesigned = useAppSelector(getOffersRedesignEnabled);
  const areFreeOffersOn = useAppSelector(getIsLoyaltyClaimableOffersEnabled);
  const isPast = offer.status === EXPIRED || offer.status === REDEEMED;
  const isUnlocked = getIsUnlocked(offer, areFreeOffersOn);
  const Card = isRedesigned ? LoyaltyOfferCardV2 : LoyaltyOfferCardV1;
  return (
    <TouchableOpacity
      accessibilityRole={tutorialMode ? undefined : 'button'}
      activeOpacity={isRedesigned ? 0.2 : 1}
      disabled={tutorialMode || (isRedesigned && isPast)}
      onPress={() => pressOfferCard(offer, { ...place, ...(viewed?.current ?? NONE_VIEWED) })}
      testID={isRedesigned ? 'loyaltyOfferCardV2' : 'loyaltyOfferCard'}
    >
      <Card offer={offer} isUnlocked={isUnlocked} tutorialMode={tutorialMode} />
    </TouchableOpacity>
  );
});
