import type { Consumer } from '../consumers';
import type { OrderPayment } from '../orders/ledger';
import { type BankAccount, preferredCardOf, type SavedCard, walletOf } from './wallet';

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

/** What the next purchase is charged to. */
export const preferredPaymentOf = (consumer: Consumer): OrderPayment | undefined => {
  const { preferredMethod, bankAccounts, tindleTag } = walletOf(consumer);
  const account = bankAccounts.find(({ preferred }) => preferred);
  if (preferredMethod === 'ACH_BANK_ACCOUNT' && account) return bankPayment(account);
  if (preferredMethod === 'TINDLE_PAY') return tindlePayment(tindleTag);
  if (preferredMethod === 'APPLE_PAY') return walletPayment();
  const card = preferredCardOf(consumer);
  return card && cardPayment(card);
};
