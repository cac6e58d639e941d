import type { FieldValues, ScrapedCart } from '#/platform/pages/formFillView.types';

export type { ScrapedCart, ScrapedProduct } from '#/platform/pages/formFillView.types';
export type { VirtualCard } from '#/core/requests/kestro/calls/singleUseCardSchemas';

/** What the consumer has typed into the page's fields. */
export type CapturedValues = FieldValues;

/** What is to be filled into them. */
export type FillrPayload = FieldValues;

export interface ScrapedDetail {
  cart: ScrapedCart | null;
  email: string | null;
  shippingAddress: Record<
    'line1' | 'area1' | 'region' | 'postcode' | 'country',
    string | null
  > | null;
}

export interface CheckoutItem {
  name: string;
  quantity: number;
  pageUrl: string | null;
  imageUrl: string | null;
  price: { amount: string; currency: string };
}
