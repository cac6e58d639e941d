import { useAppSelector } from '#/core/state/hooks';
import {
  getAvailableGiftCards,
  getLoyaltyV2GiftsCards,
  getNextTiersGiftCards,
} from '../offers/selectors';
import { getGiftCardTieringEnabled } from '../selectors';

interface Options {
  autoScroll: boolean;
  tiersToShow?: readonly string[];
}

/** So many of the cards that the consumer can buy come before those of the next tiers. */
const AVAILABLE_FIRST = 4;
const MOST = 8;

/** The cards of a carousel: some of each tier, or all of the tiers that are asked for. */
export const useGiftCardsToShow = ({ autoScroll, tiersToShow }: Options) => {
  const isTiered = useAppSelector(getGiftCardTieringEnabled);
  const { giftCards } = useAppSelector(getLoyaltyV2GiftsCards);
  const { availableGiftCards } = useAppSelector(getAvailableGiftCards);
  const { nextTiersGiftCards } = useAppSelector(getNextTiersGiftCards);

  if (isTiered && !autoScroll) {
    const others = nextTiersGiftCards.length
      ? nextTiersGiftCards
      : availableGiftCards.slice(AVAILABLE_FIRST);
    return [...availableGiftCards.slice(0, AVAILABLE_FIRST), ...others].slice(0, MOST);
  }
  return tiersToShow
    ? nextTiersGiftCards.filter(({ tierLevel }) => tiersToShow.includes(tierLevel))
    : giftCards;
};
