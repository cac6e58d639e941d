import { all, put, takeLatest } from 'redux-saga/effects';

import type { Saga } from '../state/types';
import { clearError } from './actions';

function* doClearError(): Saga {
  yield put(clearError());
}

/** An error kept for one screen is gone once the user moves on. */
export function* errorRoot(): Saga {
  yield all([takeLatest('NAVIGATE', doClearError), takeLatest('GO_BACK', doClearError)]);
}
