import { useEffect } from 'react';

import { getBankAccountsSaved } from '../../../bankAccounts/selectors';
import { ACH_BANK_ACCOUNT_METHOD_TYPE, UNLINKED_TOAST_ID } from '../../../constants/bankAccounts';
import { t } from '../../../i18n/I18n';
import { NavigationService } from '../../../navigation/NavigationService';
import { showToast } from '../../../sharedComponents/toast/actions';
import { TOAST_DURATION } from '../../../sharedComponents/toast/types';
import { useAppDispatch, useAppSelector } from '../../../state/hooks';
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

/** Whether the method is a saved bank account whose link has lapsed, which it also warns of. */
export const useIsUnlinked = (paymentMethod?: OrderPaymentMethod | null) => {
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
