import { SWITCH_TAB } from '#/core/navigation/actions';
import { fork, put, takeEvery } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { SIGN_OUT_FAILURE, SIGN_OUT_SUCCESS } from '#/features/comingIn/auth/actions';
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
