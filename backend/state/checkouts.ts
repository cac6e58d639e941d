import { randomUUID } from 'node:crypto';

import { ApiError } from '../errors';
import type { Consumer } from './consumers';

/** One purchase with a single-use card, from the amount to the card. */
export interface Checkout {
  token: string;
  singleUseCardToken: string;
  /** Handed over when the consumer agrees on the portal. */
  ppaConfirmToken: string;
  consumer: Consumer;
  /** Cents. */
  amount: number;
  storeId: string;
  confirmUrl: string;
  cancelUrl: string;
  status: 'OPEN' | 'DONE' | 'CANCELLED';
}

export interface Tokens {
  token: string;
  ppaConfirmToken: string;
  singleUseCardToken: string;
}

const checkouts = new Map<string, Checkout>();

export const openCheckout = (
  consumer: Consumer,
  fields: Pick<Checkout, 'amount' | 'storeId' | 'confirmUrl' | 'cancelUrl'>,
) => {
  const checkout: Checkout = {
    ...fields,
    consumer,
    token: randomUUID(),
    singleUseCardToken: randomUUID(),
    ppaConfirmToken: randomUUID(),
    status: 'OPEN',
  };
  checkouts.set(checkout.token, checkout);
  return checkout;
};

export const findCheckout = (token: string) => {
  const checkout = checkouts.get(token);
  if (!checkout) throw new ApiError(404, 'Not Found', 'Checkout not found');
  return checkout;
};

export const checkoutOf = (consumer: Consumer, token: string) => {
  const checkout = findCheckout(token);
  if (checkout.consumer !== consumer) throw new ApiError(404, 'Not Found', 'Checkout not found');
  return checkout;
};

/** Only who agreed on the portal knows the confirm token. */
export const confirmedCheckout = (consumer: Consumer, tokens: Tokens) => {
  const checkout = checkoutOf(consumer, tokens.token);
  if (tokens.ppaConfirmToken !== checkout.ppaConfirmToken) {
    throw new ApiError(401, 'Unauthorized', 'Invalid PPA Confirm Token');
  }
  if (tokens.singleUseCardToken !== checkout.singleUseCardToken) {
    throw new ApiError(401, 'Unauthorized', 'Token verification failed');
  }
  if (checkout.status !== 'OPEN') {
    throw new ApiError(
      412,
      'Precondition Failed',
      'Checkout does not have the correct status to be adjusted',
    );
  }
  return checkout;
};
