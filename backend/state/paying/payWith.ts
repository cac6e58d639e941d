import type { OrderPayment } from '../orders/ledger';
import type { BankAccount, SavedCard } from './wallet';

// How an order or an agreement names what it is charged to.

type Card = Pick<SavedCard, 'brand' | 'truncatedNumber' | 'expiry'> & Partial<SavedCard>;

export const cardPayment = ({ id, token, brand, truncatedNumber, expiry }: Card): OrderPayment => ({
  method: 'CREDIT_CARD',
  id,
  token,
  brand,
  truncatedNumber,
  expiry,
});

export const bankPayment = ({ id, issuingBank, numberMask }: BankAccount): OrderPayment => ({
  method: 'ACH_BANK_ACCOUNT',
  id,
  issuingBank,
  numberMask,
});

export const tindlePayment = (tindletag: string, id?: string | number): OrderPayment => ({
  method: 'TINDLE_PAY',
  id,
  tindletag,
});

/** With the card behind the wallet. */
export const walletPayment = (id?: string): OrderPayment => ({
  method: 'APPLE_PAY',
  id,
  brand: 'VISA',
  truncatedNumber: '7031',
});
