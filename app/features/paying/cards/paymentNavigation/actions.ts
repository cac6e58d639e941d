import { action, type NoFields } from '#/core/state/actions';
import type { BankAccountRecord } from '#/features/paying/bankAccounts/types';

export const NAVIGATE_TO_PAYMENT_METHOD = 'NAVIGATE_TO_PAYMENT_METHOD';
export const NAVIGATE_TO_BANK_ACCOUNT = 'NAVIGATE_TO_BANK_ACCOUNT';
export const NAVIGATE_TO_PAYMENT_DETAILS = 'NAVIGATE_TO_PAYMENT_DETAILS';

declare module '#/core/state/actions' {
  interface ActionFields {
    [NAVIGATE_TO_PAYMENT_METHOD]: NoFields;
    [NAVIGATE_TO_BANK_ACCOUNT]: NoFields;
    [NAVIGATE_TO_PAYMENT_DETAILS]: { bankAccount: BankAccountRecord };
  }
}

/** Opens what adds a payment method from the screen on show. */
export const navigateToPaymentMethod = () => action(NAVIGATE_TO_PAYMENT_METHOD);

/** Starts to link a bank account, or says why that can't be done. */
export const navigateToBankAccount = () => action(NAVIGATE_TO_BANK_ACCOUNT);

export const navigateToPaymentDetails = (bankAccount: BankAccountRecord) =>
  action(NAVIGATE_TO_PAYMENT_DETAILS, { bankAccount });
