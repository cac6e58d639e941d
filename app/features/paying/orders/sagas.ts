import { fork } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { watchOrderExtras, watchOrderHints, watchOrderLoading } from './loading/sagas';
import { watchOrderPayments } from './payment/flows/sagas';
import { watchRescheduling } from './reschedule/sagas';

/** One line a topic. */
export function* ordersRoot(): Saga {
  yield* fork(watchOrderLoading);
  yield* fork(watchOrderExtras);
  yield* fork(watchOrderHints);
  yield* fork(watchRescheduling);
  yield* fork(watchOrderPayments);
}
