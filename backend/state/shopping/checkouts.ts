import { randomInt, randomUUID } from 'node:crypto';

import { ApiError } from '../../errors';
import type { Store } from '../../shop/stores';
import type { Consumer } from '../consumers';
import { dateFromNow, timeFromNow } from '../dates';
import type { Order } from '../orders/ledger';
import { perConsumer } from '../perConsumer';

interface VirtualCard {
  cardType: string;
  cardNumber: string;
  cvc: string;
  /** "2030-04" */
  expiry: string;
}

export interface Tokens {
  token: string;
  /** Handed over when the consumer agrees on the portal. */
  ppaConfirmToken: string;
  singleUseCardToken: string;
}

/** One purchase with a single-use card, from the amount to the shop's charge. */
export interface Checkout extends Tokens {
  consumer: Consumer;
  /** Cents. */
  amount: number;
  store: Store;
  confirmUrl: string;
  cancelUrl: string;
  status: 'OPEN' | 'LIVE' | 'CHARGED' | 'CANCELLED';
  created: string;
  confirmCalls: number;
  card?: VirtualCard;
  charges: { amount: number; created: string; isDeclined: boolean }[];
  order?: Order;
}

const CARD_LIFE_DAYS = 900;

const byToken = new Map<string, Checkout>();
const byCardNumber = new Map<string, Checkout>();

export const checkoutsOf = perConsumer((): Checkout[] => []);

export const openCheckout = (
  consumer: Consumer,
  fields: Pick<Checkout, 'amount' | 'store' | 'confirmUrl' | 'cancelUrl'>,
) => {
  const checkout: Checkout = {
    ...fields,
    consumer,
    token: randomUUID(),
    singleUseCardToken: randomUUID(),
    ppaConfirmToken: randomUUID(),
    status: 'OPEN',
    created: timeFromNow(0),
    confirmCalls: 0,
    charges: [],
  };
  byToken.set(checkout.token, checkout);
  checkoutsOf(consumer).push(checkout);
  return checkout;
};

export const findCheckout = (token: string) => byToken.get(token);

export const findCheckoutByCard = (cardNumber: string) => byCardNumber.get(cardNumber);

/** Only who agreed on the portal knows the confirm token. */
export const approvedCheckout = (consumer: Consumer, tokens: Tokens) => {
  const checkout = findCheckout(tokens.token);
  if (checkout?.consumer !== consumer) throw new ApiError(404, 'Not Found', 'Checkout not found');
  if (tokens.ppaConfirmToken !== checkout.ppaConfirmToken) {
    throw new ApiError(401, 'Unauthorized', 'Invalid PPA Confirm Token');
  }
  if (tokens.singleUseCardToken !== checkout.singleUseCardToken) {
    throw new ApiError(401, 'Unauthorized', 'Token verification failed');
  }
  return checkout;
};

const digits = (count: number) => String(randomInt(10 ** count)).padStart(count, '0');

const withCheckDigit = (number: string) => {
  const sum = Array.from(number, Number)
    .toReversed()
    .map((digit, place) => (place % 2 === 0 ? digit * 2 : digit))
    .reduce((total, value) => total + (value > 9 ? value - 9 : value), 0);
  return `${number}${(10 - (sum % 10)) % 10}`;
};

export const issueCard = (checkout: Checkout) => {
  const card: VirtualCard = {
    cardType: 'VISA',
    cardNumber: withCheckDigit(`411111${digits(9)}`),
    cvc: digits(3),
    expiry: dateFromNow(CARD_LIFE_DAYS).slice(0, 7),
  };
  checkout.card = card;
  checkout.status = 'LIVE';
  byCardNumber.set(card.cardNumber, checkout);
  return card;
};
