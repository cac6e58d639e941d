export type { VirtualCard } from '../../requests/kestro/calls/singleUseCardSchemas';

/** Its prices are in cents. */
export interface ScrapedProduct {
  name: string | null;
  quantity: number;
  /**
   * Not passed on to the API: buildCartItemsForApi takes the price from itemPrice.
   */
  lineTotal: number;
  itemPrice: number;
  url: string | null;
  imageUrl: string | null;
}

/** The cart that was found in the merchant's page. */
export interface ScrapedCart {
  /** Cents. */
  total: number;
  /**
   * When this is null, buildCartItemsForApi falls back to its default currency.
   */
  currency: string | null;
  products: ScrapedProduct[];
}

export interface ScrapedDetail {
  cart: ScrapedCart | null;
  email: string | null;
  shippingAddress: Record<
    'line1' | 'area1' | 'region' | 'postcode' | 'country',
    string | null
  > | null;
}

/**
 * What buildCartItemsForApi makes of a ScrapedProduct: the name is filled in, and the price is a
 * string in dollars with its currency.
 */
export interface CheckoutItem {
  name: string;
  quantity: number;
  pageUrl: string | null;
  imageUrl: string | null;
  price: { amount: string; currency: string };
}
