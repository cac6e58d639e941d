import type { RootState } from '../../state/types';
import { getCurrentPreApproval, getCurrentPreApprovalSummary } from '../selectors';

export const getContractOnShow = (state: RootState) =>
  getCurrentPreApproval(state)?.repaymentContract ??
  getCurrentPreApprovalSummary(state)?.repaymentContract;
