import type { RepaymentContract } from '../preApprovals/types';

export interface CreditLimit {
  amount: number;
  currency: string;
}

export interface CreditLimitAnswer {
  creditLimit: { amount: string; currency: string };
  repaymentContract: object;
}

export interface CreditLimitState {
  isFetching: boolean;
  errorKey: string | null;
  errorMessage: string | null;
  limit: CreditLimit | null;
  repaymentContract: RepaymentContract | null;
}
