import { NavigationService } from '#/core/navigation/NavigationService';
import type { Action } from '#/core/state/actions';
import { put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import type { notificationActions } from '#/features/account/notices/pushTypes';
import { getOrder } from '#/features/paying/orders/actions';

export function* doOrderUpdated({
  payload,
}: Action<typeof notificationActions.ORDER_UPDATED>): Saga {
  const orderId = payload?.orderId;
  if (!orderId) return;
  yield* put(getOrder(orderId));
  NavigationService.navigate('orderMain', { orderId });
}
