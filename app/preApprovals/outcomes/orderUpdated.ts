import { NavigationService } from '../../navigation/NavigationService';
import type { notificationActions } from '../../notices/pushTypes';
import { getOrder } from '../../orders/actions';
import type { Action } from '../../state/actions';
import { put } from '../../state/effects';
import type { Saga } from '../../state/types';

export function* doOrderUpdated({
  payload,
}: Action<typeof notificationActions.ORDER_UPDATED>): Saga {
  const orderId = payload?.orderId;
  if (!orderId) return;
  yield* put(getOrder(orderId));
  NavigationService.navigate('orderMain', { orderId });
}
