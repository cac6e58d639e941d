import type { Store } from '../../shop/stores';
import type { Consumer } from '../consumers';
import { offerDiscounts } from './loyalty';
import { couponDiscounts } from './promoWallet';

export interface Purchase {
  store: Store;
  cents: number;
  isInStore: boolean;
}

export interface Discount {
  cents: number;
  /** Each works once. */
  spend: () => void;
}

/** A purchase takes one: the promotion or claimed offer that is worth most. */
export const findBestDiscount = (consumer: Consumer, purchase: Purchase) =>
  [...couponDiscounts(consumer, purchase), ...offerDiscounts(consumer, purchase)]
    .toSorted((one, other) => other.cents - one.cents)
    .at(0);
