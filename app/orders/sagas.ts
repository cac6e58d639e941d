import { fork } from '../state/effects';
import type { Saga } from '../state/types';
import { watchOrderExtras, watchOrderHints, watchOrderLoading } from './loading/sagas';

/** One line a topic. */
export function* ordersRoot(): Saga {
  yield* fork(watchOrderLoading);
  yield* fork(watchOrderExtras);
  yield* fork(watchOrderHints);
}
