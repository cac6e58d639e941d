import { analyticsTracker } from '#/core/analytics/facade';
import { isRefusal } from '#/core/errors/isRefusal';
import { getIsDirectToWalletEnabled, getLumoraCardEnabled } from '#/core/featureFlags/selectors';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { put, select, take, takeAnybodys } from '#/core/state/effects';
import { IsLoading } from '#/core/state/loading/selectors';
import type { RootState, Saga } from '#/core/state/types';
import {
  FINISH_ID_CHECK_WORKFLOW,
  startIdCheckFromFailedPreApproval,
} from '#/features/comingIn/idCheck/actions';
import { getThreatmetrixSessionId } from '#/features/service/device/selectors';
import * as actions from '../actions';
import { getCurrentPreApprovalSummary, getHeldSummary, getPreApprovalError } from '../selectors';
import type { PreApprovalSummaryAnswer } from '../types';
import { tellOfError } from './tellOfError';

function* handleRefusal(): Saga {
  if (yield* select(getLumoraCardEnabled)) {
    yield* tellOfError();
  } else if ((yield* select(getPreApprovalError))?.key === 'id_check_required') {
    yield* put(startIdCheckFromFailedPreApproval());
    yield* take(FINISH_ID_CHECK_WORKFLOW);
  }
}

/** A screen may have begun to wait for what the app had asked for by itself. */
const getIsAwaited = (state: RootState) =>
  IsLoading(state, actions.INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW) ||
  IsLoading(state, actions.CREATE_PRE_APPROVAL_FLOW_REQUEST);

export function* doCreatePreApprovalSummary(): Saga {
  try {
    const outcome = yield* request({
      apiFunction: apiEndpoints.doCreatePreApprovalSummaryRequest,
      apiArgumentsArray: [yield* select(getThreatmetrixSessionId)],
      successType: actions.CREATE_PRE_APPROVAL_SUMMARY_SUCCESS,
      failureType: actions.CREATE_PRE_APPROVAL_SUMMARY_FAILURE,
      reads: ['orders', 'payDay', 'preApprovals'],
    });
    // The slice's copy has an expiry even where the answer has none.
    const summary = yield* select(getHeldSummary);
    if (outcome.type === actions.CREATE_PRE_APPROVAL_SUMMARY_FAILURE) {
      analyticsTracker.fbTrackEvent('metric_create_pre_approval_flow', {
        metric: 'failure_pre_approval_summary_failed',
      });
      if (isRefusal(outcome.error) || (yield* select(getIsAwaited))) yield* handleRefusal();
      // Nobody was told: the checkout asks again.
      else yield* put(actions.clearPreApprovalError());
    } else if (summary) yield* put(actions.countdownPreApprovalSummaryExpiry(summary));
  } finally {
    yield* put(actions.createPreApprovalSummaryFlowCompleted());
  }
}

/** The summary that is held, or a new one. A creation that is running already serves too. */
export function* ensureSummary(): Saga<PreApprovalSummaryAnswer | null> {
  const held = yield* select(getCurrentPreApprovalSummary);
  if (held && !(yield* select(getIsDirectToWalletEnabled))) {
    // A new one would clear the error of what failed before it too, which keeps the checkout from paying.
    yield* put(actions.clearPreApprovalError());
    return held;
  }
  yield* put(actions.initiateCreatePreApprovalSummaryFlow());
  const outcome = yield* takeAnybodys([
    actions.CREATE_PRE_APPROVAL_SUMMARY_SUCCESS,
    actions.CREATE_PRE_APPROVAL_SUMMARY_FAILURE,
    actions.CREATE_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED,
  ]);
  return outcome.type === actions.CREATE_PRE_APPROVAL_SUMMARY_SUCCESS ? outcome.data : null;
}
