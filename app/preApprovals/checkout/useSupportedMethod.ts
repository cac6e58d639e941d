import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { getIsApplePayPreferredPaymentMethod } from '../../applePay/selectors';
import { updatePreferredCard } from '../../cards/actions';
import { getDefaultCard } from '../../cards/selectors';
import { ACH_BANK_ACCOUNT_METHOD_TYPE } from '../../constants/bankAccounts';
import { getConsumer } from '../../consumer/selectors';
import { getAllowTindleInStore, getIsDirectToWalletEnabled } from '../../featureFlags/selectors';
import { t } from '../../i18n/I18n';
import { failureToast } from '../../lumoraCard/toasts';
import { NavigationService } from '../../navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '../../state/hooks';

export type PaymentListRoute = 'lumoraCardPaymentList' | 'paymentMethods';

const useNotice = (isDue: boolean, textId: string, labelId: string, route: PaymentListRoute) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isDue) return;
    dispatch(failureToast(t(textId), t(labelId), () => NavigationService.navigate(route)));
  }, [dispatch, isDue, textId, labelId, route]);
};

/** Tells of a preferred wallet that can't pay in a store, and puts a card in the place of a bank account. */
export const useSupportedMethod = (route: PaymentListRoute) => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const preferred = useAppSelector(state => getConsumer(state).preferredPaymentMethod);
  const cardToken = useAppSelector(state => getDefaultCard(state)?.token);
  const allowsTindle = useAppSelector(getAllowTindleInStore);
  const isWalletRefused = useAppSelector(
    state => getIsDirectToWalletEnabled(state) && getIsApplePayPreferredPaymentMethod(state),
  );

  useNotice(
    isWalletRefused && isFocused,
    'POS.card.inStore.unsupportedApplePay.text',
    'POS.card.inStore.unsupportedApplePay.label',
    route,
  );
  useNotice(
    preferred === 'TINDLE_PAY' && !allowsTindle,
    'POS.card.inStore.unsupportedTindlePay.text',
    'POS.card.inStore.unsupportedTindlePay.label',
    route,
  );

  useEffect(() => {
    if (preferred !== ACH_BANK_ACCOUNT_METHOD_TYPE || !cardToken) return;
    dispatch(updatePreferredCard('in-store', cardToken, null, false, true));
  }, [dispatch, preferred, cardToken]);
};
