import { randomUUID } from 'node:crypto';

import type { Consumer } from '../consumers';
import { dateFromNow } from '../dates';
import { perConsumer } from '../perConsumer';

export type PaymentMethodType = 'CREDIT_CARD' | 'ACH_BANK_ACCOUNT' | 'TINDLE_PAY' | 'APPLE_PAY';

export interface SavedCard {
  id: string;
  token: string;
  brand: string;
  truncatedNumber: string;
  expiry: string;
  preferred: boolean;
  cvvRequired: boolean;
  allowed: boolean;
  creditCardType: string;
  issuingBank: string;
}

export interface BankAccount {
  id: number;
  status: 'LINKED' | 'UNLINKED';
  issuingBank: string;
  numberMask: string;
  preferred: boolean;
}

interface Wallet {
  preferredMethod: PaymentMethodType;
  cards: SavedCard[];
  bankAccounts: BankAccount[];
  /** Their name at the sibling wallet; empty when none is linked. */
  tindleTag: string;
}

type CardFace = Pick<SavedCard, 'brand' | 'truncatedNumber' | 'expiry'>;

export const newCard = (face: CardFace): SavedCard => ({
  ...face,
  id: randomUUID(),
  token: randomUUID(),
  preferred: false,
  cvvRequired: false,
  allowed: true,
  creditCardType: 'DEBIT',
  issuingBank: 'Pinecrest Savings',
});

/** A card is good to the last day of its month, which counts from 1. */
export const expiryOf = (year: number, month: number) =>
  new Date(Date.UTC(year, month, 0)).toISOString().slice(0, 10);

const seedCard = (
  brand: string,
  truncatedNumber: string,
  years: number,
  rest?: Partial<SavedCard>,
) => {
  const [year, month] = dateFromNow(years * 365)
    .split('-')
    .map(Number);
  return { ...newCard({ brand, truncatedNumber, expiry: expiryOf(year, month) }), ...rest };
};

const seedCards = (email: string) => [
  seedCard('VISA', '4242', 3),
  seedCard('MASTERCARD', '0008', 2, { creditCardType: 'CREDIT' }),
  ...(email === 'jordan@mail.test'
    ? [
        seedCard('AMEX', '1005', 1.6, { creditCardType: 'CREDIT', cvvRequired: true }),
        seedCard('VISA', '7719', 1.2, { creditCardType: 'PREPAID', allowed: false }),
        seedCard('DISCOVER', '1117', 0.7, { creditCardType: 'CREDIT' }),
      ]
    : []),
  ...(email === 'till@mail.test' || email === 'till-gb@mail.test'
    ? [seedCard('VISA', '3063', 1.5, { cvvRequired: true }), seedCard('VISA', '0010', 2.5)]
    : []),
];

const seedBankAccounts = (hasBrokenLink: boolean): BankAccount[] => {
  const linked: BankAccount = {
    id: 501,
    status: 'LINKED',
    issuingBank: 'Bayside Bank',
    numberMask: '6789',
    preferred: true,
  };
  const broken: BankAccount = {
    id: 502,
    status: 'UNLINKED',
    issuingBank: 'Harbor Credit Union',
    numberMask: '2048',
    preferred: false,
  };
  return hasBrokenLink ? [linked, broken] : [linked];
};

export const walletOf = perConsumer(
  ({ email, behaviour, hasHistory, countryCode, givenNames }): Wallet => {
    const cards = hasHistory ? seedCards(email) : [];
    if (cards.length > 0) cards[0].preferred = true;
    const hasBank = hasHistory && countryCode === 'US';
    return {
      preferredMethod: 'CREDIT_CARD',
      cards,
      bankAccounts: hasBank ? seedBankAccounts(behaviour === 'bank-unlinked') : [],
      tindleTag: hasBank ? `$${givenNames.toLowerCase()}-pays` : '',
    };
  },
);

export const preferredCardOf = (consumer: Consumer) =>
  walletOf(consumer).cards.find(({ preferred }) => preferred);

/** Makes one entry of a list the preferred one. */
export const prefer = <Entry extends { preferred: boolean }>(list: Entry[], chosen: Entry) =>
  list.forEach(entry => {
    entry.preferred = entry === chosen;
  });

export const preferCard = (wallet: Wallet, card: SavedCard) => {
  prefer(wallet.cards, card);
  wallet.preferredMethod = 'CREDIT_CARD';
};

export const removeCards = (wallet: Wallet, tokens: string[]) => {
  wallet.cards = wallet.cards.filter(({ token }) => !tokens.includes(token));
  if (wallet.cards.length > 0 && !wallet.cards.some(({ preferred }) => preferred)) {
    wallet.cards[0].preferred = true;
  }
};
