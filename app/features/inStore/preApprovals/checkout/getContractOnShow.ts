import type { RootState } from '#/core/state/types';
import { getCurrentPreApproval, getCurrentPreApprovalSummary } from '../selectors';

export const getContractOnShow = (state: RootState) =>
  getCurrentPreApproval(state)?.repaymentContract ??
  getCurrentPreApprovalSummary(state)?.repaymentContract;
