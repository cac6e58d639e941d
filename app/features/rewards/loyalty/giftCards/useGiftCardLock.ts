/*
 * Turns the tiering flag, the tier names and the status in the store into one function that a list
 * can call for each card.
 */
import { useAppSelector } from '#/core/state/hooks';
import {
  getGiftCardTieringEnabled,
  getLoyaltyStatus,
  getPreviousAndCurrentTierNames,
} from '../selectors';
import type { LoyaltyGiftCardItem } from '../types';
import { isEligibleForThisGiftCard } from './eligibility';

/** Tells of each card whether the consumer has yet to unlock it. */
export const useGiftCardLock = () => {
  const isTiered = useAppSelector(getGiftCardTieringEnabled);
  const tierNames = useAppSelector(getPreviousAndCurrentTierNames);
  const { eligibleForGiftCard, isLocked, isEnrolled } = useAppSelector(getLoyaltyStatus);
  // With tiers, only the card's own tier counts, and a card without one is locked. Without tiers
  // the card doesn't matter: all get the same answer from the status.
  return ({ tierLevel }: LoyaltyGiftCardItem) =>
    isTiered
      ? !isEligibleForThisGiftCard(tierLevel, tierNames)
      : !eligibleForGiftCard || isLocked || !isEnrolled;
};
