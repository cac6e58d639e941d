import { STANDARD_ANIMATION_DURATION } from '#/core/constants/limits';
import type { Action } from '#/core/state/actions';
import { call, delay, fork, put, queueOf, takeFrom } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import type { Saga } from '#/core/state/types';
import { QUEUE_SNACK_BAR, setCurrentSnackBar } from './actions';
import { SNACKBAR_DEFAULT_DURATION } from './types';

function* displaySnackBar({ snackBarConfig }: Action<typeof QUEUE_SNACK_BAR>): Saga {
  yield* put(setCurrentSnackBar(snackBarConfig));
  yield* delay(snackBarConfig.duration ?? SNACKBAR_DEFAULT_DURATION);
  yield* put(setCurrentSnackBar(null));
  yield* delay(STANDARD_ANIMATION_DURATION);
}

function* watchQueueSnackBar(): Saga {
  const queue = yield* queueOf(QUEUE_SNACK_BAR);
  while (true) {
    yield* call(guard(displaySnackBar), yield* takeFrom(queue));
  }
}

export function* snackBarRootSaga(): Saga {
  yield* fork(watchQueueSnackBar);
}
