import { LUMORA_REQUEST } from '../../requests/actionTypes';
import { apiEndpoints } from '../../requests/apiEndpoints';
import { request } from '../../requests/request';
import { shieldHelper } from '../../requests/shieldHelper';
import { call, select, spawn, take } from '../../state/effects';
import { IsLoading } from '../../state/loading/selectors';
import type { Saga } from '../../state/types';
import * as actions from '../actions';
import { getCurrentPreApprovalId } from '../selectors';

function* sendCancel(preApprovalId: string): Saga {
  yield* request({
    type: LUMORA_REQUEST,
    apiFunction: apiEndpoints.doCancelPreApprovalRequest,
    apiArgumentsArray: [preApprovalId, yield* call(shieldHelper.getHeaders)],
    successType: actions.CANCEL_PRE_APPROVAL_SUCCESS,
    successArgs: { preApprovalId },
    failureType: actions.CANCEL_PRE_APPROVAL_FAILURE,
  });
}

/** One that is being created is cancelled as soon as it stands. */
export function* doCancelPreApproval(): Saga {
  if (yield* select(IsLoading, actions.CREATE_PRE_APPROVAL_FLOW_REQUEST)) {
    const { type } = yield* take([
      actions.CREATE_PRE_APPROVAL_FLOW_SUCCESS,
      actions.CREATE_PRE_APPROVAL_FLOW_FAILURE,
    ]);
    if (type === actions.CREATE_PRE_APPROVAL_FLOW_FAILURE) return;
  }
  const id = yield* select(getCurrentPreApprovalId);
  if (id) yield* spawn(sendCancel, id);
}
