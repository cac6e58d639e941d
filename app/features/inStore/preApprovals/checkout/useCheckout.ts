import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { clearError } from '#/core/errors/actions';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import type { RootState } from '#/core/state/types';
import {
  getLumoraCardRoutine,
  loadLumoraCardTab,
  shouldShowInStoreToolTip,
} from '#/features/inStore/lumoraCard/actions';
import {
  getIsLumoraCardAdded,
  getIsLumoraCardTabLoaded,
} from '#/features/inStore/lumoraCard/selectors';
import {
  CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_REQUEST,
  triggerShowApplePayTooltip,
} from '#/features/paying/applePay/actions';
import {
  GET_PREFERRED_CARD_REQUEST,
  getPreferredCard,
  LIST_CARDS_REQUEST,
  listCards,
  UPDATE_PREFERRED_CARD_REQUEST,
} from '#/features/paying/cards/actions';
import { hasCards } from '#/features/paying/cards/selectors';
import { checkActivePromotions } from '#/features/rewards/promoEvents/actions';
import {
  CREATE_PRE_APPROVAL_FLOW_REQUEST,
  INITIATE_CANCEL_PRE_APPROVAL_FLOW,
  INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW,
  INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW,
} from '../actions';
import { getIsPreApprovalActive } from '../selectors';
import { useAskForSummary } from '../useAskForSummary';

const READS = [
  LIST_CARDS_REQUEST,
  GET_PREFERRED_CARD_REQUEST,
  INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW,
  INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW,
  getLumoraCardRoutine.REQUEST,
];

const CHANGES = [
  UPDATE_PREFERRED_CARD_REQUEST,
  CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_REQUEST,
  CREATE_PRE_APPROVAL_FLOW_REQUEST,
  // What is approved would still be charged to the old method.
  INITIATE_CANCEL_PRE_APPROVAL_FLOW,
];

/** What is approved can be spent at once, also where the store has no signal. */
const getIsReadyToTap = (state: RootState) => getIsPreApprovalActive(state) && hasCards(state);

/** Loads what the checkout shows: the card, the payment methods and a summary. */
export const useCheckout = () => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isCardAdded = useAppSelector(getIsLumoraCardAdded);
  const isTabLoaded = useAppSelector(getIsLumoraCardTabLoaded);
  const isReadyToTap = useAppSelector(getIsReadyToTap);
  const isReading = useIsLoading(READS);
  const loading = useIsLoading(CHANGES, true) || (isReading && !isReadyToTap);

  useEffect(() => {
    dispatch(clearError());
  }, [dispatch, isFocused]);

  useEffect(() => {
    if (isFocused && (!isCardAdded || !isTabLoaded)) dispatch(loadLumoraCardTab());
  }, [dispatch, isFocused, isCardAdded, isTabLoaded]);

  useEffect(() => {
    dispatch(listCards());
    dispatch(getPreferredCard());
    dispatch(triggerShowApplePayTooltip());
    dispatch(shouldShowInStoreToolTip());
    dispatch(checkActivePromotions());
  }, [dispatch]);

  useAskForSummary(!loading);

  return { isCardAdded, loading };
};
