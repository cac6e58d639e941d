import { GO_BACK, NAVIGATE } from '#/core/navigation/actions';
import { put, takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { clearError } from './actions';

function* doClearError(): Saga {
  yield* put(clearError());
}

/** An error kept for one screen goes when an action tells that the consumer has left it. */
export function* errorRoot(): Saga {
  yield* takeLatest([NAVIGATE, GO_BACK], doClearError);
}
