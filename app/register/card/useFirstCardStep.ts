/*
 * Holds the state and actions of the first-card step. A submitted card is kept locally and sent
 * with the billing address; onAdded then drops it and keeps the step loading.
 */
import { useEffect, useState } from 'react';

import { amplitudeClient } from '../../analytics/facade';
import { paymentAddCard, resetNewCard } from '../../cards/actions';
import { getBillingAddress, getIsPosting } from '../../cards/selectors';
import type { CardParams } from '../../cards/types';
import { getRegistrationRedesignV1Enabled } from '../../featureFlags/selectors';
import { postAuthNext } from '../../launch/actions';
import { useAnswerOnce } from '../../launch/useAnswerOnce';
import { useAppDispatch, useAppSelector, useAppStore } from '../../state/hooks';

/** What both generations of the step do. */
export const useFirstCardStep = () => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const isPosting = useAppSelector(getIsPosting);
  const registrationRedesignEnabled = useAppSelector(getRegistrationRedesignV1Enabled);
  const [submitted, setSubmitted] = useState<CardParams>();
  // Nothing sets this back to false, so loading goes on after the post has ended and the form
  // can't come back into use under the next prompt.
  const [isAdded, setIsAdded] = useState(false);
  // The effect only returns a clean-up, so the new card is reset when the screen unmounts.
  useEffect(() => () => void dispatch(resetNewCard()), [dispatch]);

  const log = (outcome: 'Clicked' | 'Skipped') =>
    amplitudeClient.logEventWithProps(`Registration - Add Payment Method - ${outcome}`, {
      registrationRedesignEnabled,
    });
  const skip = useAnswerOnce(() => {
    dispatch(postAuthNext());
    log('Skipped');
  });
  // The screen stays under the prompts that follow, and must not keep the card.
  const onAdded = () => {
    setSubmitted(undefined);
    setIsAdded(true);
  };
  const submit = (card: CardParams) => {
    const state = store.getState();
    // Read from the store at press time, since the rendered isPosting may lag behind a quick
    // second press.
    if (getIsPosting(state)) return;
    setSubmitted(card);
    const address = getBillingAddress(state);
    dispatch(paymentAddCard({ ...card, address }, 'REGISTRATION', onAdded));
  };
  return { isLoading: isPosting || isAdded, submitted, submit, skip, log };
};
