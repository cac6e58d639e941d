/*
 * Bundles the dispatches that refresh cards, Apple Pay availability and, with bank linking on, the
 * saved accounts and their eligibility.
 */
import { useCallback } from 'react';

import { hideApplePayToolTip, updateApplePayAvailability } from '../applePay/actions';
import { getShowApplePayToolTip } from '../applePay/selectors';
import { getBankAccountEligibility, getBankAccountsSavedAction } from '../bankAccounts/actions';
import { listCards } from '../cards/actions';
import { getAchAddBankEnabled } from '../featureFlags/selectors';
import { useAppDispatch, useAppSelector } from '../state/hooks';

/** Gives the effect that fetches what a list of payment methods shows. */
export const useLoadMethods = () => {
  const dispatch = useAppDispatch();
  const showsToolTip = useAppSelector(getShowApplePayToolTip);
  const hasBankLinking = useAppSelector(getAchAddBankEnabled);

  // The callback keeps its identity until a flag changes. An effect that depends on it then runs
  // again and repeats the card and Apple Pay requests too, not just the part the flag governs.
  return useCallback(() => {
    dispatch(listCards());
    dispatch(updateApplePayAvailability());
    if (showsToolTip) dispatch(hideApplePayToolTip());
    if (hasBankLinking) {
      dispatch(getBankAccountsSavedAction());
      dispatch(getBankAccountEligibility());
    }
  }, [dispatch, showsToolTip, hasBankLinking]);
};
