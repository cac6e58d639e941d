import { useEffect, useMemo } from 'react';

import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { listFromPositions } from '#/core/state/positionMap';
import { listCards } from '#/features/paying/cards/actions';
import { getCards, getCardsState } from '#/features/paying/cards/selectors';
import type { ChooserProps } from './types';

/** The saved cards, judged by the order that is paid: the store's own verdict follows the order opened last. */
export const useListedCards = ({ paymentMethod, supportedCardTypes }: ChooserProps) => {
  const dispatch = useAppDispatch();
  const cards = useAppSelector(getCards);
  const configuration = useAppSelector(state => getCardsState(state).configuration);
  const hasDoneFirstFetch = useAppSelector(state => getCardsState(state).hasDoneFirstFetch);

  useEffect(() => {
    if (!hasDoneFirstFetch) dispatch(listCards());
  }, [dispatch, hasDoneFirstFetch]);

  return useMemo(() => {
    const ofOrder = listFromPositions(supportedCardTypes);
    const schemes =
      ofOrder.length > 0
        ? ofOrder
        : configuration.filter(({ supported }) => supported).map(({ name }) => name);
    const judged = cards.map(card => ({ ...card, isValid: schemes.includes(card.brand) }));
    const first = paymentMethod === 'CREDIT_CARD' && judged.find(({ preferred }) => preferred);
    return first ? [first, ...judged.filter(card => card !== first)] : judged;
  }, [cards, configuration, paymentMethod, supportedCardTypes]);
};
