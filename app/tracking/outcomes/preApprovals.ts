/*
 * Turns the steps of a pre-approval into analytics: started, cancelled, created or failed, and the
 * outcome of its summary. Simple steps are passed straight to a tracker, while the sagas first
 * read the state for the payment method and other details. Failures share one way of naming their
 * error code.
 */
import { select } from 'redux-saga/effects';

import { analyticsEventNames } from '../../analytics/eventNames';
import { amplitudeClient, analyticsTracker } from '../../analytics/facade';
import { getPreferredPaymentMethod } from '../../cards/getPreferredPaymentMethod';
import { getIsLMCardCacheEnabled } from '../../featureFlags/selectors';
import { getHasPassedIdCheckInCurrentSession } from '../../idCheck/selectors';
import { CREATE_PRE_APPROVAL_SUMMARY_SUCCESS } from '../../preApprovals/actions';
import { getCurrentPreApprovalSummary } from '../../preApprovals/selectors';
import type { PreApprovalRecord, PreApprovalSummaryRecord } from '../../preApprovals/types';
import type { AnyAction, RootState, Saga } from '../../state/types';
import { cardEvent, metricEvent } from './records';

export const CARD = 'CARD';

/**
 * The prefix tells where the code came from: 'expired' with 'pre_approval_error_' becomes
 * 'pre_approval_error_expired'. A missing or empty code gives 'error_unknown', without the prefix.
 */
const getErrorCode = ({ error }: AnyAction, prefix: string) => {
  const code = error?.json?.errorCode;
  return code ? `${prefix}${code}` : 'error_unknown';
};

export const recordCancelPreApproval = ({ preApprovalId }: AnyAction) =>
  analyticsTracker.preApprovalCancelled({ id: preApprovalId });

export const recordCancelPreApprovalFlow = () =>
  metricEvent('metric_create_pre_approval_flow', 'failure_flow_cancelled');

export const recordPreApprovalStarted = () => analyticsTracker.preApprovalStarted();

/**
 * The contract is spread before the amounts, so that plain numbers replace its money objects: an
 * amountDueToday of { amount: 25 } goes out as 25. Moving the spread to the end would undo this.
 * Dates are sent as one JSON string, or undefined without a contract.
 */
const describe = ({ id, amount, repaymentContract }: PreApprovalRecord) => ({
  id,
  revenue: amount?.amount,
  currency: amount?.currency,
  ...repaymentContract,
  amountDueToday: repaymentContract?.amountDueToday?.amount,
  amountPerPayment: repaymentContract?.amountPerPayment?.amount,
  paymentDates: JSON.stringify(repaymentContract?.paymentDates),
});

export function* recordPreApprovalSuccess({ data }: AnyAction): Saga {
  const preApproval: PreApprovalRecord = data;
  const state: RootState = yield select();
  // A pre-approval made after an ID check passed in this session is tracked as an event of its
  // own, in place of the usual one. The card event below is sent either way.
  const record = getHasPassedIdCheckInCurrentSession(state)
    ? analyticsTracker.preApprovalCreatedPostIdCheck
    : analyticsTracker.preApprovalCreated;
  record(describe(preApproval));
  yield cardEvent(analyticsEventNames.CREATED_PRE_APPROVAL, {
    status: 'Success',
    paymentMethod: getPreferredPaymentMethod(state),
    pre_approval_id: preApproval.id,
  });
}

export function* recordPreApprovalFailure(action: AnyAction): Saga {
  const paymentMethod: string = yield select(getPreferredPaymentMethod);
  // The failed action brings no pre-approval, so the ID comes from the current summary and is
  // undefined when there is none.
  const summary: PreApprovalSummaryRecord | null = yield select(getCurrentPreApprovalSummary);
  yield cardEvent(analyticsEventNames.CREATED_PRE_APPROVAL, {
    status: 'Failure',
    paymentMethod,
    errorCode: getErrorCode(action, 'pre_approval_error_'),
    pre_approval_id: summary?.id,
  });
}

/** Both outcomes, though the name says one. */
export function* recordPreApprovalSummaryFailure(action: AnyAction): Saga {
  const state: RootState = yield select();
  // Any type other than the success counts as a failure, and only then is an error code sent.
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
