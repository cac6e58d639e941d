import { GO_BACK, NAVIGATE } from '#/core/navigation/actions';
import { put, takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { clearError } from './actions';

function* doClearError(): Saga {
  yield* put(clearError());
}

/** An error kept for one screen is gone once the user moves on. */
export function* errorRoot(): Saga {
  yield* takeLatest([NAVIGATE, GO_BACK], doClearError);
}
