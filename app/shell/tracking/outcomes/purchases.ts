import { analyticsEventNames } from '#/core/analytics/eventNames';
import { analyticsTracker } from '#/core/analytics/facade';
import { formatMoney } from '#/core/i18n/money';
import type { Action } from '#/core/state/actions';
import { select, selectState } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import type { notificationActions } from '#/features/account/notices/pushTypes';
import { getWalletProvider } from '#/features/inStore/lumoraCard/selectors';
import { getCurrentPreApproval } from '#/features/inStore/preApprovals/selectors';
import { getPreferredPaymentMethod } from '#/features/paying/cards/getPreferredPaymentMethod';
import { cardEvent } from './records';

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
  if (!payload) return;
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
  analyticsTracker.trackEvent('card_purchase_declined', { reason });
}
