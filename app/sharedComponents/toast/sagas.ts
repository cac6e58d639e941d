import { SIGN_OUT_FAILURE, SIGN_OUT_SUCCESS } from '../../auth/actions';
import { SWITCH_TAB } from '../../navigation/actions';
import { fork, put, takeEvery } from '../../state/effects';
import type { Saga } from '../../state/types';
import { removeAllToasts } from './actions';

function* clearToast(): Saga {
  yield* put(removeAllToasts());
}

function* watchClearToast(): Saga {
  yield* takeEvery([SIGN_OUT_SUCCESS, SIGN_OUT_FAILURE, SWITCH_TAB], clearToast);
}

export function* toastRootSaga(): Saga {
  yield* fork(watchClearToast);
}
