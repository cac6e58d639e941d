import { useEffect, useState } from 'react';

import { useAppSelector } from '#/core/state/hooks';
import { getErrorMessage, getIsSubscribed } from '#/features/account/consumer/selectors';

const NOTE_DURATION = 5000;

/** The error that came with the last move of the subscription switch, for a while. */
export const useSubscriptionNote = () => {
  const isSubscribed = useAppSelector(getIsSubscribed);
  const errorMessage = useAppSelector(getErrorMessage);
  const [move, setMove] = useState({ isSubscribed, note: errorMessage });
  if (move.isSubscribed !== isSubscribed) setMove({ isSubscribed, note: errorMessage });

  useEffect(() => {
    if (!move.note) return undefined;
    const timer = setTimeout(() => setMove({ ...move, note: null }), NOTE_DURATION);
    return () => clearTimeout(timer);
  }, [move]);

  return move.note;
};
