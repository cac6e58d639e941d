import { NavigationService } from '#/core/navigation/NavigationService';
import type { Action } from '#/core/state/actions';
import { put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import type { notificationActions } from '#/features/account/notices/pushTypes';
import { getOrder, preloadOrders } from '#/features/paying/orders/actions';
import { reloadTabs } from '#/features/paying/orders/loading/afterPurchase';

export function* doOrderUpdated({
  payload,
}: Action<typeof notificationActions.ORDER_UPDATED>): Saga {
  const orderId = payload?.orderId;
  if (!orderId) return;
  // Mostly a refund.
  yield* reloadTabs();
  yield* put(getOrder(orderId));
  NavigationService.navigate('orderMain', { orderId });
  yield* put(preloadOrders());
}
