import { t } from '#/core/i18n/I18n';
import { LUMORA_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { shieldHelper } from '#/core/requests/shieldHelper';
import { call, put, select, spawn, take } from '#/core/state/effects';
import { IsLoading } from '#/core/state/loading/selectors';
import { getStore } from '#/core/state/storeHolder';
import type { Saga } from '#/core/state/types';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import * as actions from '../actions';
import { getCurrentPreApprovalId, getPreApprovalError } from '../selectors';
import { failureToast } from '../toasts';
import { doGetCurrentPreApproval } from './doGetCurrentPreApproval';

type Trigger = { type: string; preApprovalId?: string };

function* sendCancel(preApprovalId: string): Saga {
  const { type } = yield* request({
    type: LUMORA_REQUEST,
    apiFunction: apiEndpoints.doCancelPreApprovalRequest,
    apiArgumentsArray: [preApprovalId, yield* call(shieldHelper.getHeaders)],
    successType: actions.CANCEL_PRE_APPROVAL_SUCCESS,
    successArgs: { preApprovalId },
    failureType: actions.CANCEL_PRE_APPROVAL_FAILURE,
  });
  if (type === actions.CANCEL_PRE_APPROVAL_SUCCESS) return;

  // If it still stands, it would charge the old method while the checkout names the new one.
  const isStanding = yield* doGetCurrentPreApproval();
  if (!isStanding && !(yield* select(getPreApprovalError))) return;
  const message = isStanding
    ? t('preApprovals.reducer.errors.CANCEL_PRE_APPROVAL_FAILURE.invalid_pre_approval_status')
    : t('errors.default');
  const tryAgain = () => void getStore().dispatch(actions.cancelPreApproval(preApprovalId));
  yield* put(failureToast(message, t('sharedComponents.tryAgain'), tryAgain));
}

/** One that is being created is cancelled as soon as it stands. */
export function* doCancelPreApproval({ preApprovalId }: Trigger): Saga {
  if (yield* select(IsLoading, actions.CREATE_PRE_APPROVAL_FLOW_REQUEST)) {
    const { type } = yield* take([
      actions.CREATE_PRE_APPROVAL_FLOW_SUCCESS,
      actions.CREATE_PRE_APPROVAL_FLOW_FAILURE,
    ]);
    if (type === actions.CREATE_PRE_APPROVAL_FLOW_FAILURE) return;
  }
  const id = preApprovalId ?? (yield* select(getCurrentPreApprovalId));
  if (id) yield* spawn(untilSignOut(sendCancel), id);
}
