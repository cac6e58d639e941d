import { randomUUID } from 'node:crypto';

import { dateFromNow } from './dates';
import { perConsumer } from './perConsumer';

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
}

export interface BankAccount {
  id: number;
  status: 'LINKED' | 'UNLINKED';
  issuingBank: string;
  numberMask: string;
  preferred: boolean;
  numOfActiveOrders: number;
}

export interface Wallet {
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
});

const expiryIn = (years: number) => dateFromNow(years * 365).slice(0, 7);

export const walletOf = perConsumer(({ hasHistory, countryCode, givenNames }): Wallet => {
  const cards = hasHistory
    ? [
        newCard({ brand: 'VISA', truncatedNumber: '4242', expiry: expiryIn(3) }),
        newCard({ brand: 'MASTERCARD', truncatedNumber: '0008', expiry: expiryIn(1) }),
      ]
    : [];
  if (cards.length > 0) cards[0].preferred = true;
  const hasBank = hasHistory && countryCode === 'US';
  return {
    preferredMethod: 'CREDIT_CARD',
    cards,
    bankAccounts: hasBank
      ? [
          {
            id: 501,
            status: 'LINKED',
            issuingBank: 'Bayside Bank',
            numberMask: '6789',
            preferred: true,
            numOfActiveOrders: 0,
          },
        ]
      : [],
    tindleTag: hasBank ? `$${givenNames.toLowerCase()}-pays` : '',
  };
});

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
