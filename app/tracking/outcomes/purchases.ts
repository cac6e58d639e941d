/*
 * Records purchases paid by card in a shop: the start, when the wallet is shown, and the approval
 * or decline, which arrive as notification actions. All three events carry the same description of
 * the payment, taken from the state at that moment.
 */
import { analyticsEventNames } from '../../analytics/eventNames';
import { analyticsTracker } from '../../analytics/facade';
import { getPreferredPaymentMethod } from '../../cards/getPreferredPaymentMethod';
import { formatMoney } from '../../i18n/money';
import { getWalletProvider } from '../../lumoraCard/selectors';
import type { notificationActions } from '../../notices/pushTypes';
import { getCurrentPreApproval } from '../../preApprovals/selectors';
import type { Action } from '../../state/actions';
import { select, selectState } from '../../state/effects';
import type { RootState, Saga } from '../../state/types';
import { cardEvent } from './records';

/**
 * Written as a selector, so it can be called with a state already at hand or run through select.
 * Without a current pre-approval the ID is undefined.
 */
const describePayment = (state: RootState) => ({
  paymentMethod: getPreferredPaymentMethod(state),
  pre_approval_id: getCurrentPreApproval(state)?.id,
});

export function* recordShowWalletToPayInStore(): Saga {
  const state = yield* selectState();
  yield* cardEvent(analyticsEventNames.STARTED_PURCHASE, {
    ...describePayment(state),
    walletProvider: getWalletProvider(state),
  });
}

export function* recordOrderApproved({
  payload,
}: Action<typeof notificationActions.ORDER_APPROVED>): Saga {
  // An approval without a payload is not recorded at all, whereas a decline still is, with an
  // undefined reason.
  if (!payload) return;
  // The amount is formatted only when there is one, so formatMoney is not called with undefined.
  const { orderId, merchantName, orderAmount } = payload;
  yield* cardEvent(analyticsEventNames.FINISHED_PURCHASE, {
    orderChannel: 'POS_CARD',
    status: 'Success',
    ...(yield* select(describePayment)),
    orderId,
    merchantName,
    orderAmount: orderAmount && formatMoney(orderAmount),
  });
}

export function* recordOrderDeclined({
  payload,
}: Action<typeof notificationActions.ORDER_DECLINED>): Saga {
  const reason = payload?.reason;
  yield* cardEvent(analyticsEventNames.FINISHED_PURCHASE, {
    orderChannel: 'POS_CARD',
    status: 'Failure',
    ...(yield* select(describePayment)),
    reason,
  });
  // Declines are tracked a second time under a name of their own; approvals have no such event.
  analyticsTracker.trackEvent('card_purchase_declined', { reason });
}
