import { useEffect, useState } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { useAppDispatch, useAppSelector, useAppStore } from '#/core/state/hooks';
import { postAuthNext } from '#/features/comingIn/launch/actions';
import { useAnswerOnce } from '#/features/comingIn/launch/useAnswerOnce';
import { paymentAddCard, resetNewCard } from '#/features/paying/cards/actions';
import { getBillingAddress, getIsPosting } from '#/features/paying/cards/selectors';
import type { CardParams } from '#/features/paying/cards/types';

/** What both generations of the step do. */
export const useFirstCardStep = () => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const isPosting = useAppSelector(getIsPosting);
  const registrationRedesignEnabled = useAppSelector(getRegistrationRedesignV1Enabled);
  const [submitted, setSubmitted] = useState<CardParams>();
  const [isAdded, setIsAdded] = useState(false);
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
    if (getIsPosting(state)) return;
    setSubmitted(card);
    const address = getBillingAddress(state);
    dispatch(paymentAddCard({ ...card, address }, 'REGISTRATION', onAdded));
  };
  return { isLoading: isPosting || isAdded, submitted, submit, skip, log };
};
