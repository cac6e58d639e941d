import { action } from '#/core/state/actions';
import { put, race, select, takeAnybodys } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { SESSION_ENDS } from '#/features/comingIn/auth/actions';
import { ORDER_FLOW_ENDED, ORDER_FLOW_STARTED } from '../../actions';
import { getOrdersState } from '../../selectors';
import type { OrderId } from '../../types';

/**
 * Runs a flow that changes an order. A second tap is ignored, and no other order can be paid meanwhile: a flow that
 * gave way to the next may have moved money, and would never say so.
 */
export function* runOrderFlow(orderId: OrderId, flow: Saga): Saga {
  if ((yield* select(getOrdersState)).underWay.includes(String(orderId))) return;
  yield* put(action(ORDER_FLOW_STARTED, { orderId }));
  try {
    // The next consumer on this phone must not be told of the last one's payment.
    yield* race({ flow, signedOut: takeAnybodys(SESSION_ENDS) });
  } finally {
    yield* put(action(ORDER_FLOW_ENDED, { orderId }));
  }
}
