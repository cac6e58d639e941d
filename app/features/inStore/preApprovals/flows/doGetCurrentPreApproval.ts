import { isRefusal } from '#/core/errors/isRefusal';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { reloadAfterShopping } from '#/features/paying/orders/state/loadingActions';
import {
  clearPreApprovalError,
  countdownPreApprovalExpiry,
  GET_CURRENT_PRE_APPROVAL_FAILURE,
  GET_CURRENT_PRE_APPROVAL_SUCCESS,
} from '../actions';
import { getCurrentPreApproval, getIsPreApprovalActive } from '../selectors';

/**
 * Whether there is an active one. Where the back-end can't be reached, as from a shop's basement, the one that is held
 * still stands.
 */
export function* doGetCurrentPreApproval(): Saga<boolean> {
  const wasActive = yield* select(getIsPreApprovalActive);
  const outcome = yield* request({
    apiFunction: apiEndpoints.doGetCurrentPreApprovalRequest,
    successType: GET_CURRENT_PRE_APPROVAL_SUCCESS,
    failureType: GET_CURRENT_PRE_APPROVAL_FAILURE,
    reads: 'preApprovals',
  });
  const preApproval = yield* select(getCurrentPreApproval);
  if (outcome.type === GET_CURRENT_PRE_APPROVAL_FAILURE) {
    if (!preApproval || isRefusal(outcome.error)) return false;
    // An error would keep the wallet closed.
    yield* put(clearPreApprovalError());
    return true;
  }
  if (preApproval) yield* put(countdownPreApprovalExpiry(preApproval));
  // It was spent, mostly: who comes back from the wallet may not have tapped the notice of it.
  else if (wasActive) yield* put(reloadAfterShopping());
  return Boolean(preApproval);
}
