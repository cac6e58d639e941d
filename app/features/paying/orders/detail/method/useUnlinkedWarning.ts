/*
 * Compares a payment method with the saved bank accounts. The answer is worked out on every
 * render, but the effect depends on the resulting boolean, so the toast is sent when it turns true
 * and not again on each render.
 */
import { useEffect } from 'react';

import { ACH_BANK_ACCOUNT_METHOD_TYPE } from '#/core/constants/bankAccounts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getBankAccountsSaved } from '#/features/paying/bankAccounts/selectors';
import { unlinkedToast } from '#/features/paying/bankAccounts/unlinkedWarning';
import type { OrderPaymentMethod } from '../../answers';

const showPaymentMethods = () => NavigationService.navigate('paymentMethods');

/** Warns where the method is a saved bank account whose link has lapsed, and tells whether it is. */
export const useUnlinkedWarning = (paymentMethod?: OrderPaymentMethod | null) => {
  const dispatch = useAppDispatch();
  // Without saved accounts the list is empty, and nothing counts as unlinked.
  const accounts = useAppSelector(getBankAccountsSaved) ?? [];
  // Ids are compared as strings, so 12 and "12" match. An account that isn't in the list doesn't
  // count as unlinked.
  const isUnlinked =
    paymentMethod?.method === ACH_BANK_ACCOUNT_METHOD_TYPE &&
    accounts.some(
      ({ id, status }) => String(id) === String(paymentMethod.id) && status !== 'LINKED',
    );

  useEffect(() => {
    if (isUnlinked) dispatch(unlinkedToast('TOP', showPaymentMethods));
  }, [dispatch, isUnlinked]);
  return isUnlinked;
};
