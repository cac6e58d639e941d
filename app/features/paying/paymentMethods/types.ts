import type { BankAccountRecord } from '#/features/paying/bankAccounts/types';
import type { CardRecord } from '#/features/paying/cards/types';

/** One of them is set, or none for wallet pay. */
export interface SavedMethod {
  card?: CardRecord;
  bankAccount?: BankAccountRecord;
  tindleTag?: string;
}

/** A card has a `token`, a bank account has none. */
export type ListEntry = CardRecord | BankAccountRecord;
