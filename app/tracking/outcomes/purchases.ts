import { select } from 'redux-saga/effects';

import { analyticsEventNames } from '../../analytics/eventNames';
import { analyticsTracker } from '../../analytics/facade';
import { getPreferredPaymentMethod } from '../../cards/getPreferredPaymentMethod';
import { formatMoney } from '../../i18n/money';
import { getWalletProvider } from '../../lumoraCard/selectors';
import { getCurrentPreApproval } from '../../preApprovals/selectors';
import type { AnyAction, RootState, Saga } from '../../state/types';
import { cardEvent } from './records';

const describePayment = (state: RootState) => ({
  paymentMethod: getPreferredPaymentMethod(state),
  pre_approval_id: getCurrentPreApproval(state)?.id,
});

export function* recordShowWalletToPayInStore(): Saga {
  const state: RootState = yield select();
  yield cardEvent(analyticsEventNames.STARTED_PURCHASE, {
    ...describePayment(state),
    walletProvider: getWalletProvider(state),
  });
}

export function* recordOrderApproved({ payload }: AnyAction): Saga {
  if (!payload) return;
  const { orderId, merchantName, orderAmount } = payload;
  yield cardEvent(analyticsEventNames.FINISHED_PURCHASE, {
    orderChannel: 'POS_CARD',
    status: 'Success',
    ...describePayment(yield select()),
    orderId,
    merchantName,
    orderAmount: orderAmount && formatMoney(orderAmount),
  });
}

export function* recordOrderDeclined({ payload }: AnyAction): Saga {
  const reason: string | undefined = payload?.reason;
  yield cardEvent(analyticsEventNames.FINISHED_PURCHASE, {
    orderChannel: 'POS_CARD',
    status: 'Failure',
    ...describePayment(yield select()),
    reason,
  });
  analyticsTracker.trackEvent('card_purchase_declined', { reason });
}
