/** What can be paid of a monthly plan. */
export const PaymentOptions = {
  nextPayment: 'nextPayment',
  remainingBalance: 'remainingBalance',
} as const;

export type PaymentOptions = keyof typeof PaymentOptions;
