import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { ACH_BANK_ACCOUNT_METHOD_TYPE } from '#/core/constants/bankAccounts';
import { getAllowTindleInStore, getIsDirectToWalletEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getConsumer } from '#/features/account/consumer/selectors';
import { failureToast } from '#/features/inStore/lumoraCard/errorToasts';
import { getIsApplePayPreferredPaymentMethod } from '#/features/paying/applePay/selectors';
import { updatePreferredCard } from '#/features/paying/cards/actions';
import { getDefaultCard } from '#/features/paying/cards/selectors';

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
