import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  countdownPreApprovalExpiry,
  GET_CURRENT_PRE_APPROVAL_FAILURE,
  GET_CURRENT_PRE_APPROVAL_SUCCESS,
} from '../actions';
import { getCurrentPreApproval } from '../selectors';

/** Whether the back-end has an active one. */
export function* doGetCurrentPreApproval(): Saga<boolean> {
  const { type } = yield* request({
    apiFunction: apiEndpoints.doGetCurrentPreApprovalRequest,
    successType: GET_CURRENT_PRE_APPROVAL_SUCCESS,
    failureType: GET_CURRENT_PRE_APPROVAL_FAILURE,
    reads: 'preApprovals',
  });
  const preApproval = yield* select(getCurrentPreApproval);
  if (type === GET_CURRENT_PRE_APPROVAL_FAILURE || !preApproval) return false;
  yield* put(countdownPreApprovalExpiry(preApproval));
  return true;
}
