import type { Screen } from '../support/screenTable';

export const screens: Screen[] = [
  { route: 'learnApplePayModal', consumer: 'jordan', see: /your installment repayments/ },
];
