import type { BankAccountRecord } from '#/features/paying/bankAccounts/types';
import type { CardRecord } from '#/features/paying/cards/types';
import type { CurrentMethod, Selection } from './types';

// What may pay. Which method is chosen at first, `useCurrentMethod.ts` decides.

/** A method that names no order types may pay any order. */
export const isPaymentMethodDisplayDisabled = (
  orderPaymentType: string | undefined,
  method?: { supportedOrderTypes?: string[] | Record<number, string> } | null,
) =>
  !!method?.supportedOrderTypes &&
  !Object.values(method.supportedOrderTypes).some(type => type === orderPaymentType);

interface Chosen {
  selection: Selection;
  card?: CardRecord;
  account?: BankAccountRecord;
  hasTindlePay: boolean;
}

export const canPayWith = ({ selection, card, account, hasTindlePay }: Chosen) => {
  if (selection.isApplePay) return true;
  if (selection.isTindlePay) return hasTindlePay;
  return account ? account.status === 'LINKED' : card?.allowed === true;
};

export const hasSelectionChanged = (
  { isApplePay, isTindlePay, bankAccountId, cardToken }: Selection,
  { paymentMethod, paymentMethodId }: CurrentMethod,
) => {
  if (isApplePay) return paymentMethod !== 'APPLE_PAY';
  if (isTindlePay) return paymentMethod !== 'TINDLE_PAY';
  return String(bankAccountId ?? cardToken) !== String(paymentMethodId);
};
