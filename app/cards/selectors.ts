import type { RootState } from '../state/types';

/** The billing address of the card that is being added, as one line. */
export const getFormattedAddress = ({ cards }: RootState) =>
  Object.values(cards.newCard.address ?? {})
    .filter(Boolean)
    .join(', ');
