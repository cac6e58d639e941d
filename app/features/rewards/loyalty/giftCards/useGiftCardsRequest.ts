/*
 * Joins the loading and error states of the status and the cards, so that a caller can treat them
 * as one load with one way to retry.
 */
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import * as actions from '../actions';
import { getLoyaltyV2GiftsCards } from '../offers/selectors';
import { getLoyaltyStatus } from '../selectors';

/** How the cards, and the status that unlocks them, are loading. */
export const useGiftCardsRequest = () => {
  const dispatch = useAppDispatch();
  const status = useAppSelector(getLoyaltyStatus);
  const cards = useAppSelector(getLoyaltyV2GiftsCards);
  return {
    isFetching: status.isFetching || cards.isFetching,
    hasFailed: !!(status.errorMessage || cards.errorMessage),
    // The status is asked for again only after its own error, the cards each time.
    retry: () => {
      if (status.errorMessage) dispatch(actions.getLoyaltyStatus());
      dispatch(actions.getGiftCards(true));
    },
  };
};
