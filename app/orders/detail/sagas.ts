import { put, race, select, take, takeLatest } from '../../state/effects';
import { IsLoading } from '../../state/loading/selectors';
import type { Saga } from '../../state/types';
import {
  CLEAR_CURRENT_ORDER_ID,
  ORDER_PAYMENT_SCHEDULES_REQUEST,
  ORDER_PAYMENT_SCHEDULES_SUCCESS,
  setCurrentOrder,
} from '../actions';

/** Instalments that arrive after their order was left would make it the current one again. */
function* doForgetLeftOrder(): Saga {
  if (!(yield* select(IsLoading, ORDER_PAYMENT_SCHEDULES_REQUEST))) return;
  const { late } = yield* race({
    late: take(ORDER_PAYMENT_SCHEDULES_SUCCESS),
    another: take(ORDER_PAYMENT_SCHEDULES_REQUEST),
  });
  if (late) yield* put(setCurrentOrder(null));
}

export function* watchOrderDetail(): Saga {
  yield* takeLatest(CLEAR_CURRENT_ORDER_ID, doForgetLeftOrder);
}
