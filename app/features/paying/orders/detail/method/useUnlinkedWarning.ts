import { useEffect } from 'react';

import { ACH_BANK_ACCOUNT_METHOD_TYPE, UNLINKED_TOAST_ID } from '#/core/constants/bankAccounts';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { TOAST_DURATION } from '#/core/sharedComponents/toast/types';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getBankAccountsSaved } from '#/features/paying/bankAccounts/selectors';
import type { OrderPaymentMethod } from '../../answers';

const unlinkedToast = () =>
  showToast({
    type: 'FAILURE',
    id: UNLINKED_TOAST_ID,
    content: t('bankAccount.error.unlinked.header'),
    ctaText: t('bankAccount.error.unlinked.cta'),
    postion: 'TOP',
    duration: TOAST_DURATION.INDEFINITE,
    onCtaPress: () => NavigationService.navigate('paymentMethods'),
  });

/** Warns where the method is a saved bank account whose link has lapsed, and tells whether it is. */
export const useUnlinkedWarning = (paymentMethod?: OrderPaymentMethod | null) => {
  const dispatch = useAppDispatch();
  const accounts = useAppSelector(getBankAccountsSaved) ?? [];
  const isUnlinked =
    paymentMethod?.method === ACH_BANK_ACCOUNT_METHOD_TYPE &&
    accounts.some(
      ({ id, status }) => String(id) === String(paymentMethod.id) && status !== 'LINKED',
    );

  useEffect(() => {
    if (isUnlinked) dispatch(unlinkedToast());
  }, [dispatch, isUnlinked]);
  return isUnlinked;
};
