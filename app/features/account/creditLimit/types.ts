import type { Money, MoneyText } from '#/core/i18n/money';
import type {
  RepaymentContract,
  RepaymentContractAnswer,
} from '#/features/inStore/preApprovals/types';

export interface CreditLimitAnswer {
  creditLimit: MoneyText;
  repaymentContract: RepaymentContractAnswer;
}

export interface CreditLimitState {
  isFetching: boolean;
  errorKey: string | null;
  errorMessage: string | null;
  limit: Money | null;
  repaymentContract: RepaymentContract | null;
}
