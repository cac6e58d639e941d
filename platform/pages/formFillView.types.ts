import type { Ref } from 'react';

import type { WebViewHandle, WebViewProps } from './webView.types';

/** Its prices are in cents. */
export interface ScrapedProduct {
  name: string | null;
  quantity: number;
  lineTotal: number;
  itemPrice: number;
  url: string | null;
  imageUrl: string | null;
}

/** The cart that was found in the merchant's page. */
export interface ScrapedCart {
  /** Cents. */
  total: number;
  currency: string | null;
  products: ScrapedProduct[];
}

/** Texts by the form-fill service's field names. */
export type FieldValues = Partial<Record<string, string>>;

interface FormFillEvents {
  onFormDetected?: (fields: string[]) => void;
  onCartDetected?: (cart: ScrapedCart) => void;
  onValuesCaptured?: (values: FieldValues) => void;
}

export interface FormFillHandle extends Omit<WebViewHandle, 'stopLoading'> {
  triggerFormFill: (payload: FieldValues) => void;
}

/** A web view that finds forms and carts in its pages, and fills fields. */
export interface FormFillViewProps
  extends FormFillEvents, Omit<WebViewProps, 'ref' | 'source' | 'nativeConfig'> {
  source: { uri: string; proxyCheckUrl?: string };
  ref?: Ref<FormFillHandle>;
}
