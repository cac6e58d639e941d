import type { BankAccountId } from '#/features/paying/bankAccounts/types';
import type { CardSideChoice } from '../paymentTypes';

/** One instalment that was chosen for payment. */
export interface SelectedInstalment {
  id: number;
  /** What is payable of it. */
  amount: number;
  installmentOrder: number;
}

/** At most one of the three `isPayingWith…` flags is set; none is for a card. */
export interface PaymentMethodChoice extends CardSideChoice {
  isPayingWithBankAccount: boolean;
  selectedBankAccountId: BankAccountId | null;
}
