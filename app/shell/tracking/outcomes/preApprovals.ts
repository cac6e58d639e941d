import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient, analyticsTracker } from '#/core/analytics/facade';
import { asApiError } from '#/core/errors/asApiError';
import { getIsLMCardCacheEnabled } from '#/core/featureFlags/selectors';
import type { Action, Failure, Success } from '#/core/state/actions';
import { select, selectState } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getHasPassedIdCheckInCurrentSession } from '#/features/comingIn/idCheck/selectors';
import {
  type CANCEL_PRE_APPROVAL_SUCCESS,
  type CREATE_PRE_APPROVAL_SUMMARY_FAILURE,
  CREATE_PRE_APPROVAL_SUMMARY_SUCCESS,
} from '#/features/inStore/preApprovals/actions';
import { getCurrentPreApprovalSummary } from '#/features/inStore/preApprovals/selectors';
import type { PreApprovalRecord } from '#/features/inStore/preApprovals/types';
import { getPreferredPaymentMethod } from '#/features/paying/cards/getPreferredPaymentMethod';
import { cardEvent, metricEvent } from './records';

export const CARD = 'CARD';

const getErrorCode = ({ error }: Failure, prefix: string) => {
  const code = asApiError(error).json?.errorCode;
  return code ? `${prefix}${code}` : 'error_unknown';
};

export const recordCancelPreApproval = ({
  preApprovalId,
}: Action<typeof CANCEL_PRE_APPROVAL_SUCCESS>) =>
  analyticsTracker.preApprovalCancelled({ id: preApprovalId });

export const recordCancelPreApprovalFlow = () =>
  metricEvent('metric_create_pre_approval_flow', 'failure_flow_cancelled');

export const recordPreApprovalStarted = () => analyticsTracker.preApprovalStarted();

const describe = ({ id, amount, repaymentContract }: PreApprovalRecord) => ({
  id,
  revenue: amount?.amount,
  currency: amount?.currency,
  ...repaymentContract,
  amountDueToday: repaymentContract?.amountDueToday?.amount,
  amountPerPayment: repaymentContract?.amountPerPayment?.amount,
  paymentDates: JSON.stringify(repaymentContract?.paymentDates),
});

export function* recordPreApprovalSuccess({ data: preApproval }: Success<PreApprovalRecord>): Saga {
  const state = yield* selectState();
  const record = getHasPassedIdCheckInCurrentSession(state)
    ? analyticsTracker.preApprovalCreatedPostIdCheck
    : analyticsTracker.preApprovalCreated;
  record(describe(preApproval));
  yield* cardEvent(analyticsEventNames.CREATED_PRE_APPROVAL, {
    status: 'Success',
    paymentMethod: getPreferredPaymentMethod(state),
    pre_approval_id: preApproval.id,
  });
}

export function* recordPreApprovalFailure(action: Failure): Saga {
  const paymentMethod = yield* select(getPreferredPaymentMethod);
  const summary = yield* select(getCurrentPreApprovalSummary);
  yield* cardEvent(analyticsEventNames.CREATED_PRE_APPROVAL, {
    status: 'Failure',
    paymentMethod,
    errorCode: getErrorCode(action, 'pre_approval_error_'),
    pre_approval_id: summary?.id,
  });
}

/** Both outcomes, though the name says one. */
export function* recordPreApprovalSummaryFailure(
  action: Action<
    typeof CREATE_PRE_APPROVAL_SUMMARY_SUCCESS | typeof CREATE_PRE_APPROVAL_SUMMARY_FAILURE
  >,
): Saga {
  const state = yield* selectState();
  const outcome =
    action.type === CREATE_PRE_APPROVAL_SUMMARY_SUCCESS
      ? { status: 'Success' }
      : { status: 'Failure', errorCode: getErrorCode(action, 'pre_approval_summary_error_') };
  amplitudeClient.logEventWithProps(analyticsEventNames.CREATED_PRE_APPROVAL_SUMMARY, {
    paymentMethod: getPreferredPaymentMethod(state),
    channelType: CARD,
    ...outcome,
    cachedCard: getIsLMCardCacheEnabled(state),
  });
}
