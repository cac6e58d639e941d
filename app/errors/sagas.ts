import { GO_BACK, NAVIGATE } from '../navigation/actions';
import { put, takeLatest } from '../state/effects';
import type { Saga } from '../state/types';
import { clearError } from './actions';

function* doClearError(): Saga {
  yield* put(clearError());
}

/** An error kept for one screen is gone once the user moves on. */
export function* errorRoot(): Saga {
  yield* takeLatest([NAVIGATE, GO_BACK], doClearError);
}
