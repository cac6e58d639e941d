import type { Store } from '../../shop/stores';
import { timeFromNow } from '../dates';
import { moneyOf } from '../money';
import { placeOrder } from '../orders/placeOrder';
import { spendable } from '../orders/standing';
import { sendPush } from '../push';
import { findCheckoutByCard, type Checkout } from './checkouts';

const DECLINES_IN_A_ROW = 3;

/** As a shop's form holds it. */
export interface TypedCard {
  number: string;
  /** Month first, in any usual spelling. */
  expiry: string;
  code: string;
}

const fits = ({ card }: Checkout, { expiry, code }: TypedCard) => {
  const [, month, year] = /^(\d{2})\D*(?:20)?(\d{2})$/.exec(expiry.trim()) ?? [];
  return card?.cvc === code.trim() && card.expiry === `20${year}-${month}`;
};

const tellOfDecline = (checkout: Checkout, cents: number, isAboveAmount: boolean) => {
  const { consumer, token, store, charges } = checkout;
  const amount = moneyOf(consumer, cents);
  const reason = isAboveAmount ? 'AUTH_AMOUNT_EXCEEDS_CARD_AMOUNT' : 'OTHER';
  sendPush(consumer, 'SINGLE_USE_CARD_AUTH_DECLINED', { auth_amount: amount, token, reason });
  if (charges.filter(({ isDeclined }) => isDeclined).length !== DECLINES_IN_A_ROW) return;
  sendPush(consumer, 'SINGLE_USE_CARD_CONSECUTIVE_AUTH_DECLINED', {
    merchantName: store.name,
    authAmount: amount,
    createdDate: timeFromNow(0),
  });
};

/** A card pays once, at the shop that it was made for, up to its amount. Gives the order, if it did. */
export const chargeSingleUseCard = (store: Store, typed: TypedCard, cents: number) => {
  const checkout = findCheckoutByCard(typed.number.replace(/\s/g, ''));
  if (!checkout || !fits(checkout, typed)) return undefined;
  const { consumer, status, amount, charges } = checkout;
  const isUsable = status === 'LIVE' && checkout.store === store;
  const isDeclined = !isUsable || cents > amount || cents > spendable(consumer);
  charges.push({ amount: cents, created: timeFromNow(0), isDeclined });
  if (isDeclined) {
    tellOfDecline(checkout, cents, isUsable && cents > amount);
    return undefined;
  }
  checkout.status = 'CHARGED';
  checkout.order = placeOrder(consumer, store, cents, { source: 'SINGLE_USE_CARD' });
  return checkout.order;
};
