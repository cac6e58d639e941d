import type { RootState } from '../state/types';
import type { PreApprovalRecord, PreApprovalSummaryRecord } from './types';

interface PreApprovalsSlice {
  preApprovals?: {
    preApproval: PreApprovalRecord | null;
    preApprovalSummary: PreApprovalSummaryRecord | null;
  };
}

type State = RootState & PreApprovalsSlice;

export const getCurrentPreApproval = (state: State) => state.preApprovals?.preApproval ?? null;

export const getIsPreApprovalActive = (state: State) =>
  getCurrentPreApproval(state)?.status === 'ACTIVATED';

/** None once its time has run out. */
export const getCurrentPreApprovalSummary = (state: State) => {
  const summary = state.preApprovals?.preApprovalSummary;
  return summary && Date.parse(summary.expiresAt) >= Date.now() ? summary : null;
};
