import type { Action, ActionType } from '#/core/state/actions';
import { race, take, takeEvery, takeLeading } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { SESSION_ENDS } from '#/features/comingIn/auth/actions';
import * as types from '../../actions';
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

const FLOWS = {
  [types.ORDER_CARD_PAYMENT_FLOW_REQUESTED]: doOrderCardPaymentFlow,
  [types.ORDER_PAY_NOW_USER_COMPLETE_3DS]: doOrderPayNowUserComplete3DS,
  [types.ORDER_BANK_ACCOUNT_PAYMENT_FLOW_REQUESTED]: doOrderBankAccountPaymentFlow,
  [types.CONSUMER_LENDING_SINGLE_PAYMENT_REQUEST]: doConsumerLendingSinglePaymentFlow,
  [types.CONSUMER_LENDING_FULL_PAYMENT_REQUEST]: doConsumerLendingFullPaymentFlow,
  [types.ORDER_CHANGE_PREFERRED_CARD_REQUEST]: doOrderChangePreferredCard,
  [types.ORDER_CHANGE_PREFERRED_CARD_USER_COMPLETE_3DS]: doOrderChangePreferredCardUserComplete3DS,
  [types.ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_REQUEST]: doOrderChangePreferredBankAccount,
} satisfies { [Type in ActionType]?: (started: Action<Type>) => Saga };

type FlowType = keyof typeof FLOWS;

type Flow = (started: Action<FlowType>) => Saga;

/** The next consumer on this phone must not be told of the last one's payment. */
function* untilSignOut(flow: Saga): Saga {
  yield* race({ flow, signedOut: take(SESSION_ENDS) });
}

const runFlow: Flow = started => untilSignOut((FLOWS[started.type] as Flow)(started));

export function* watchOrderPayments(): Saga {
  // One at a time, and the first wins: a flow that is cancelled may have moved money, and would never say so.
  // Each ends as soon as it has ended the slice's posting state, so that no later request is dropped.
  yield* takeLeading(Object.keys(FLOWS) as FlowType[], runFlow);
  yield* takeEvery(types.CONSUMER_LENDING_ENABLE_AUTOPAY_REQUEST, requested =>
    untilSignOut(doEnableAutopay(requested)),
  );
}
