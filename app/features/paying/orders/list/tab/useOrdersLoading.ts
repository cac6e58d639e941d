import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import {
  getAchAddBankEnabled,
  getIsRecurringPaymentsEnabled,
  getOtbLimitTransparencyEnabled,
} from '#/core/featureFlags/selectors';
import { afterInteractions } from '#/core/helpers/afterInteractions';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getCreditLimit } from '#/features/account/creditLimit/actions';
import { getBankAccountEligibility } from '#/features/paying/bankAccounts/actions';
import { fetchPurchaseAgreements } from '#/features/paying/purchaseAgreement/actions';
import { getBillingAgreements } from '#/features/paying/recurringPayments/actions';
import { clearOrderErrorState, getShouldShowOrderInfoTip, preloadOrders } from '../../actions';
import { getLogAmplitudeEvent } from '../../selectors';

/** Loads what the orders screen shows when it opens. Gives the function that loads it again. */
export const useOrdersLoading = () => {
  const dispatch = useAppDispatch();
  const isLogging = useAppSelector(getLogAmplitudeEvent);
  const showsLimit = useAppSelector(getOtbLimitTransparencyEnabled);
  const showsRecurring = useAppSelector(getIsRecurringPaymentsEnabled);
  const mayAddBank = useAppSelector(getAchAddBankEnabled);

  const refresh = useCallback(() => {
    dispatch(preloadOrders());
    dispatch(fetchPurchaseAgreements());
    if (showsRecurring) dispatch(getBillingAgreements());
    if (showsLimit) dispatch(getCreditLimit());
  }, [dispatch, showsRecurring, showsLimit]);

  useEffect(() => {
    dispatch(clearOrderErrorState());
  }, [dispatch]);

  useEffect(() => {
    if (isLogging) amplitudeClient.logEvent('Order Management - Check - V2');
    dispatch(getShouldShowOrderInfoTip());
    return afterInteractions(refresh);
  }, [dispatch, isLogging, refresh]);

  useFocusEffect(
    useCallback(() => {
      if (mayAddBank) dispatch(getBankAccountEligibility());
    }, [dispatch, mayAddBank]),
  );

  return refresh;
};
