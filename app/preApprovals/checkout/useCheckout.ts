import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import {
  CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_REQUEST,
  triggerShowApplePayTooltip,
} from '../../applePay/actions';
import {
  GET_PREFERRED_CARD_REQUEST,
  getPreferredCard,
  LIST_CARDS_REQUEST,
  listCards,
  UPDATE_PREFERRED_CARD_REQUEST,
} from '../../cards/actions';
import { clearError } from '../../errors/actions';
import {
  getLumoraCardRoutine,
  loadLumoraCardTab,
  shouldShowInStoreToolTip,
} from '../../lumoraCard/actions';
import { getIsLumoraCardAdded, getIsLumoraCardTabLoaded } from '../../lumoraCard/selectors';
import { checkActivePromotions } from '../../promoEvents/actions';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { useIsLoading } from '../../state/loading/useIsLoading';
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
    if (!isCardAdded || !isTabLoaded) dispatch(loadLumoraCardTab());
  }, [dispatch, isCardAdded, isTabLoaded]);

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
