import { select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { merchantNameOf } from './list/rows/merchantName';
import { isShowingOrder } from './payment/flows/paymentScreens';
import { getOrderItemById } from './selectors';
import type { OrderId } from './types';

/** What a toast says of an order. Who looks at something else has to know which one it is. */
export function* tellOf(orderId: OrderId, text: string): Saga<string> {
  const order = yield* select(getOrderItemById, orderId);
  return order && !isShowingOrder(orderId) ? `${merchantNameOf(order)}: ${text}` : text;
}
