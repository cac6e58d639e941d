import type { Action, ActionType } from '#/core/state/actions';
import { takeEvery } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { unlessChallenged } from '#/features/paying/cards/threeDS/unlessChallenged';
import * as types from '../../actions';
import type { OrderId } from '../../types';
import { doEnableAutopay } from './autopay';
import { doOrderBankAccountPaymentFlow } from './bankPayment';
import { doOrderCardPaymentFlow, doOrderPayNowUserComplete3DS } from './cardPayment';
import {
  doOrderChangePreferredBankAccount,
  doOrderChangePreferredCard,
  doOrderChangePreferredCardUserComplete3DS,
} from './changeMethod';
import {
  doConsumerLendingFullPaymentFlow,
  doConsumerLendingSinglePaymentFlow,
} from './lendingPayment';
import { runOrderFlow } from './runOrderFlow';

const FLOWS = {
  [types.ORDER_CARD_PAYMENT_FLOW_REQUESTED]: unlessChallenged(doOrderCardPaymentFlow),
  [types.ORDER_PAY_NOW_USER_COMPLETE_3DS]: doOrderPayNowUserComplete3DS,
  [types.ORDER_BANK_ACCOUNT_PAYMENT_FLOW_REQUESTED]: doOrderBankAccountPaymentFlow,
  [types.CONSUMER_LENDING_SINGLE_PAYMENT_REQUEST]: doConsumerLendingSinglePaymentFlow,
  [types.CONSUMER_LENDING_FULL_PAYMENT_REQUEST]: doConsumerLendingFullPaymentFlow,
  [types.ORDER_CHANGE_PREFERRED_CARD_REQUEST]: unlessChallenged(doOrderChangePreferredCard),
  [types.ORDER_CHANGE_PREFERRED_CARD_USER_COMPLETE_3DS]: doOrderChangePreferredCardUserComplete3DS,
  [types.ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_REQUEST]: doOrderChangePreferredBankAccount,
} satisfies { [Type in ActionType]?: (started: Action<Type>) => Saga };

type FlowType = keyof typeof FLOWS;

interface Fields {
  order?: OrderId;
  orderId?: OrderId;
}

/** What a challenge has interrupted goes on with the fields that it began with. */
const orderOf = (started: Fields & { originalAction?: Fields }) => {
  const { order, orderId } = started.originalAction ?? started;
  return (order ?? orderId)!;
};

export function* watchOrderPayments(): Saga {
  yield* takeEvery(Object.keys(FLOWS) as FlowType[], started =>
    runOrderFlow(
      orderOf(started),
      (FLOWS[started.type] as (taken: typeof started) => Saga)(started),
    ),
  );
  yield* takeEvery(types.CONSUMER_LENDING_ENABLE_AUTOPAY_REQUEST, requested =>
    runOrderFlow(requested.orderId, doEnableAutopay(requested)),
  );
}
