import { randomUUID } from 'node:crypto';

import type { Bag } from '../../shop/site/bag';
import type { Order } from '../orders/ledger';

/** A bag that a shop has handed to the portal. Whose it is shows only when somebody logs in there. */
export interface ShopCheckout {
  token: string;
  bag: Bag;
  order?: Order;
}

const byToken = new Map<string, ShopCheckout>();

export const openShopCheckout = (bag: Bag) => {
  const checkout: ShopCheckout = { token: randomUUID(), bag };
  byToken.set(checkout.token, checkout);
  return checkout;
};

export const findShopCheckout = (token: string) => byToken.get(token);
