import { NavigationService } from '../navigation/NavigationService';
import { notificationActions } from '../notices/pushTypes';
import { getOrder } from '../orders/actions';
import type { Action } from '../state/actions';
import { put, takeLeading } from '../state/effects';
import type { Saga } from '../state/types';

function* doOrderUpdated({ payload }: Action<typeof notificationActions.ORDER_UPDATED>): Saga {
  const orderId = payload?.orderId;
  if (!orderId) return;
  yield* put(getOrder(orderId));
  NavigationService.navigate('orderMain', { orderId });
}

export function* watchOrderUpdated(): Saga {
  yield* takeLeading(notificationActions.ORDER_UPDATED, doOrderUpdated);
}
