import type { OrderPayment } from './orders';
import type { BankAccount, SavedCard } from './wallet';

// How an order or an agreement names what it is charged to.

export const cardPayment = ({ id, token, brand, truncatedNumber }: SavedCard): OrderPayment => ({
  method: 'CREDIT_CARD',
  id,
  token,
  cardBrand: brand,
  maskedPan: `************${truncatedNumber}`,
});

export const bankPayment = ({ id, issuingBank, numberMask }: BankAccount): OrderPayment => ({
  method: 'ACH_BANK_ACCOUNT',
  id,
  issuingBank,
  numberMask,
});
