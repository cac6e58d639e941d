import { buffers, type Channel } from 'redux-saga';
import { actionChannel, call, delay, fork, put, take } from 'redux-saga/effects';

import { STANDARD_ANIMATION_DURATION } from '../../constants/limits';
import { guard } from '../../state/sagaHelpers';
import type { AnyAction, Saga } from '../../state/types';
import { QUEUE_SNACK_BAR, setCurrentSnackBar } from './actions';
import { SNACKBAR_DEFAULT_DURATION } from './types';

export function* displaySnackBar({ snackBarConfig }: AnyAction): Saga {
  yield put(setCurrentSnackBar(snackBarConfig));
  yield delay(snackBarConfig.duration ?? SNACKBAR_DEFAULT_DURATION);
  yield put(setCurrentSnackBar(null));
  yield delay(STANDARD_ANIMATION_DURATION);
}

export function* watchQueueSnackBar(): Saga {
  const queue: Channel<AnyAction> = yield actionChannel(QUEUE_SNACK_BAR, buffers.expanding());
  while (true) {
    const action: AnyAction = yield take(queue);
    yield call(guard(displaySnackBar), action);
  }
}

export function* snackBarRootSaga(): Saga {
  yield fork(watchQueueSnackBar);
}
