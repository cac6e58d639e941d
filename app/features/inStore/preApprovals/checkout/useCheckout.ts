import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { clearError } from '#/core/errors/actions';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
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
import { checkActivePromotions } from '#/features/rewards/promoEvents/actions';
import {
  CREATE_PRE_APPROVAL_FLOW_REQUEST,
  INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW,
  INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW,
} from '../actions';
import { useAskForSummary } from '../useAskForSummary';

const REQUESTS = [
  LIST_CARDS_REQUEST,
  GET_PREFERRED_CARD_REQUEST,
  UPDATE_PREFERRED_CARD_REQUEST,
  CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_REQUEST,
  CREATE_PRE_APPROVAL_FLOW_REQUEST,
  INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW,
  INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW,
  getLumoraCardRoutine.REQUEST,
];

/** Loads what the checkout shows: the card, the payment methods and a summary. */
export const useCheckout = () => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isCardAdded = useAppSelector(getIsLumoraCardAdded);
  const isTabLoaded = useAppSelector(getIsLumoraCardTabLoaded);
  const loading = useIsLoading(REQUESTS);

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
