import { getLumoraCardEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { shieldHelper } from '#/core/requests/shieldHelper';
import { type Action, action } from '#/core/state/actions';
import { call, put, select, takeAnybodys } from '#/core/state/effects';
import { IsLoading } from '#/core/state/loading/selectors';
import { getStore } from '#/core/state/storeHolder';
import type { RootState, Saga } from '#/core/state/types';
import { failureToast } from '#/features/inStore/lumoraCard/errorToasts';
import * as actions from '../actions';
import { getCurrentPreApprovalId, getPreApprovalError } from '../selectors';
import { doGetCurrentPreApproval } from './doGetCurrentPreApproval';

const getIsCreating = (state: RootState) =>
  IsLoading(state, actions.CREATE_PRE_APPROVAL_FLOW_REQUEST);

function* sendCancel(preApprovalId: string): Saga {
  const { type } = yield* request({
    apiFunction: apiEndpoints.doCancelPreApprovalRequest,
    apiArgumentsArray: [preApprovalId, yield* call(shieldHelper.getHeaders)],
    successType: actions.CANCEL_PRE_APPROVAL_SUCCESS,
    successArgs: { preApprovalId },
    failureType: actions.CANCEL_PRE_APPROVAL_FAILURE,
    changes: 'preApprovals',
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

function* cancel(preApprovalId: string): Saga {
  yield* put(action(actions.INITIATE_CANCEL_PRE_APPROVAL_FLOW));
  try {
    yield* sendCancel(preApprovalId);
  } finally {
    yield* put(action(actions.CANCEL_PRE_APPROVAL_FLOW_COMPLETED));
  }
}

/** One that is being created is cancelled as soon as it stands. */
export function* doCancelPreApproval({
  preApprovalId,
}: Action<typeof actions.CANCEL_PRE_APPROVAL_REQUEST>): Saga {
  if (yield* select(getIsCreating)) {
    // Whoever has asked for it: there is one at a time.
    const { type } = yield* takeAnybodys([
      actions.CREATE_PRE_APPROVAL_FLOW_SUCCESS,
      actions.CREATE_PRE_APPROVAL_FLOW_FAILURE,
    ]);
    if (type === actions.CREATE_PRE_APPROVAL_FLOW_FAILURE) return;
  }
  const id = preApprovalId ?? (yield* select(getCurrentPreApprovalId));
  if (id) yield* cancel(id);
}

/**
 * A pre-approval holds the payment method that it was created with. After a start the app may not know of it yet. One
 * that is being created waits for the change of the method, and takes the new one.
 */
export function* doCancelOutdatedPreApproval(): Saga {
  if (!(yield* select(getLumoraCardEnabled))) return;
  const isKnown = Boolean(yield* select(getCurrentPreApprovalId));
  if (!isKnown && !(yield* select(getIsCreating))) {
    yield* doGetCurrentPreApproval();
    // Nobody has asked for it, and its failure would keep the checkout from paying.
    yield* put(actions.clearPreApprovalError());
  }
  const id = yield* select(getCurrentPreApprovalId);
  if (id) yield* cancel(id);
}
