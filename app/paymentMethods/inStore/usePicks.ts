/*
 * Turns a pick on the in-store list into an analytics event and a store change. Each of the three
 * pickers pairs its kind with the action that makes it preferred and hands both to pick, which
 * logs, marks the choice as made and dispatches. The hook's saveOnSelect goes unchanged into each
 * of those actions. hasChosen tells the caller whether a choice stands already.
 */
import { useState } from 'react';

import { analyticsEventNames } from '../../analytics/eventNames';
import { APPLE_PAY_EVENTS } from '../../analytics/eventTables';
import { amplitudeClient } from '../../analytics/facade';
import { changePreferredPaymentMethodAsApplePay } from '../../applePay/actions';
import { getIsApplePayPreferredPaymentMethod } from '../../applePay/selectors';
import { updatePreferredCard } from '../../cards/actions';
import { getPreferredPaymentMethod } from '../../cards/getPreferredPaymentMethod';
import { getIsDirectToWalletEnabled } from '../../featureFlags/selectors';
import { NavigationService } from '../../navigation/NavigationService';
import { getCurrentPreApproval, getCurrentPreApprovalSummary } from '../../preApprovals/selectors';
import type { AppAction } from '../../state/actions';
import { useAppSelector, useAppStore } from '../../state/hooks';
import type { RootState } from '../../state/types';
import { changePreferredPaymentMethodAsTindlePay } from '../../tindlePay/actions';

/**
 * The keys are compared with what getPreferredPaymentMethod returns, while the values are what
 * analytics receives: a pick of APPLE_PAY is logged as ApplePay.
 */
const EVENT_NAMES = { CREDIT_CARD: 'CreditCard', APPLE_PAY: 'ApplePay', TINDLE_PAY: 'TindlePay' };

type Kind = keyof typeof EVENT_NAMES;

const logChangePaymentMethod = (state: RootState, kind: Kind) => {
  // Picking the kind that is already preferred is no change, so moving from one card to another
  // logs nothing.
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
  // Both conditions must hold for the wallet to count as chosen before the consumer has tapped
  // anything.
  const staysWithWallet = useAppSelector(
    state => getIsApplePayPreferredPaymentMethod(state) && getIsDirectToWalletEnabled(state),
  );

  const pick = (kind: Kind, change: AppAction) => {
    // Logging has to come before the dispatch: it compares the pick with the old preference, and
    // afterwards the two could already be equal.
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
