import { action, type Failure, type NoFields, type Success } from '../state/actions';
import type { PreApprovalRecord, PreApprovalSummaryRecord } from './types';

export const PRE_FETCH_PRE_APPROVAL_SUMMARY_FLOW = 'PRE_FETCH_PRE_APPROVAL_SUMMARY_FLOW';
export const CREATE_PRE_APPROVAL_SUMMARY_SUCCESS =
  'preApprovals/CREATE_PRE_APPROVAL_SUMMARY_SUCCESS';
export const CREATE_PRE_APPROVAL_SUMMARY_FAILURE =
  'preApprovals/CREATE_PRE_APPROVAL_SUMMARY_FAILURE';

export const CREATE_PRE_APPROVAL_SUCCESS = 'preApprovals/CREATE_PRE_APPROVAL_SUCCESS';
export const CREATE_PRE_APPROVAL_FAILURE = 'preApprovals/CREATE_PRE_APPROVAL_FAILURE';
export const CANCEL_PRE_APPROVAL_SUCCESS = 'preApprovals/CANCEL_PRE_APPROVAL_SUCCESS';

declare module '../state/actions' {
  interface ActionFields {
    [PRE_FETCH_PRE_APPROVAL_SUMMARY_FLOW]: NoFields;
    [CREATE_PRE_APPROVAL_SUMMARY_SUCCESS]: Success<PreApprovalSummaryRecord>;
    [CREATE_PRE_APPROVAL_SUMMARY_FAILURE]: Failure;
    [CREATE_PRE_APPROVAL_SUCCESS]: Success<PreApprovalRecord>;
    [CREATE_PRE_APPROVAL_FAILURE]: Failure;
    [CANCEL_PRE_APPROVAL_SUCCESS]: Success & { preApprovalId: string };
  }
}

export const preFetchPreApprovalSummaryFlow = () => action(PRE_FETCH_PRE_APPROVAL_SUMMARY_FLOW);
