import { LUMORA_REQUEST } from '../../requests/actionTypes';
import { apiEndpoints } from '../../requests/apiEndpoints';
import { request } from '../../requests/request';
import { put, select } from '../../state/effects';
import type { Saga } from '../../state/types';
import {
  countdownPreApprovalExpiry,
  GET_CURRENT_PRE_APPROVAL_FAILURE,
  GET_CURRENT_PRE_APPROVAL_SUCCESS,
} from '../actions';
import { getCurrentPreApproval } from '../selectors';

/** Whether the back-end has an active one. */
export function* doGetCurrentPreApproval(): Saga<boolean> {
  const { type } = yield* request({
    type: LUMORA_REQUEST,
    apiFunction: apiEndpoints.doGetCurrentPreApprovalRequest,
    apiArgumentsArray: [],
    successType: GET_CURRENT_PRE_APPROVAL_SUCCESS,
    failureType: GET_CURRENT_PRE_APPROVAL_FAILURE,
  });
  const preApproval = yield* select(getCurrentPreApproval);
  if (type === GET_CURRENT_PRE_APPROVAL_FAILURE || !preApproval) return false;
  yield* put(countdownPreApprovalExpiry(preApproval));
  return true;
}
