import { useCallback } from 'react';

import { getAchAddBankEnabled } from '#/core/featureFlags/selectors';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import {
  hideApplePayToolTip,
  updateApplePayAvailability,
} from '#/features/paying/applePay/actions';
import { getShowApplePayToolTip } from '#/features/paying/applePay/selectors';
import {
  getBankAccountEligibility,
  getBankAccountsSavedAction,
} from '#/features/paying/bankAccounts/actions';
import { listCards } from '#/features/paying/cards/actions';

/** Gives the effect that fetches what a list of payment methods shows. */
export const useLoadMethods = () => {
  const dispatch = useAppDispatch();
  const showsToolTip = useAppSelector(getShowApplePayToolTip);
  const hasBankLinking = useAppSelector(getAchAddBankEnabled);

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
