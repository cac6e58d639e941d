import { put, select } from '#/core/state/effects';
import { IsLoading } from '#/core/state/loading/selectors';
import type { Saga } from '#/core/state/types';
import { clearPreApprovalError, CREATE_PRE_APPROVAL_FLOW_REQUEST } from '../actions';

/** Adding a card and paying an instalment fail with the same actions. Their error would hide the amount to spend. */
export function* doDropForeignError(): Saga {
  if (!(yield* select(IsLoading, CREATE_PRE_APPROVAL_FLOW_REQUEST)))
    yield* put(clearPreApprovalError());
}
