import { useState } from 'react';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { APPLE_PAY_EVENTS } from '#/core/analytics/eventTables';
import { amplitudeClient } from '#/core/analytics/facade';
import { getIsDirectToWalletEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { AppAction } from '#/core/state/actions';
import { useAppSelector, useAppStore } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import {
  getCurrentPreApproval,
  getCurrentPreApprovalSummary,
} from '#/features/inStore/preApprovals/selectors';
import { changePreferredPaymentMethodAsApplePay } from '#/features/paying/applePay/actions';
import { getIsApplePayPreferredPaymentMethod } from '#/features/paying/applePay/selectors';
import { updatePreferredCard } from '#/features/paying/cards/actions';
import { getPreferredPaymentMethod } from '#/features/paying/cards/getPreferredPaymentMethod';
import { changePreferredPaymentMethodAsTindlePay } from '#/features/paying/tindlePay/actions';

const EVENT_NAMES = { CREDIT_CARD: 'CreditCard', APPLE_PAY: 'ApplePay', TINDLE_PAY: 'TindlePay' };

type Kind = keyof typeof EVENT_NAMES;

const logChangePaymentMethod = (state: RootState, kind: Kind) => {
  if (kind === getPreferredPaymentMethod(state)) return;
  amplitudeClient.logEventWithProps(analyticsEventNames.CHANGE_PAYMENT_METHOD, {
    paymentMethod: EVENT_NAMES[kind],
    context: APPLE_PAY_EVENTS[NavigationService.currentRoute()?.name ?? ''] ?? '',
    pre_approval_id: (getCurrentPreApprovalSummary(state) ?? getCurrentPreApproval(state))?.id,
  });
};

/** A pick makes the method the preferred one at once. */
export const usePicks = (saveOnSelect: boolean) => {
  const store = useAppStore();
  const [hasPicked, setHasPicked] = useState(false);
  const staysWithWallet = useAppSelector(
    state => getIsApplePayPreferredPaymentMethod(state) && getIsDirectToWalletEnabled(state),
  );

  const pick = (kind: Kind, change: AppAction) => {
    logChangePaymentMethod(store.getState(), kind);
    setHasPicked(true);
    store.dispatch(change);
  };
  return {
    hasChosen: hasPicked || staysWithWallet,
    pickCard: (token: string) =>
      pick('CREDIT_CARD', updatePreferredCard('in-store', token, null, saveOnSelect)),
    pickApplePay: () =>
      pick('APPLE_PAY', changePreferredPaymentMethodAsApplePay('in-store', saveOnSelect)),
    pickTindlePay: () =>
      pick('TINDLE_PAY', changePreferredPaymentMethodAsTindlePay('in-store', saveOnSelect)),
  };
};

export type Picks = ReturnType<typeof usePicks>;
