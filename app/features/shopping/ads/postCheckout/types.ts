/** The purchase that the offers follow. */
export interface PostCheckoutPurchase {
  /** The checkout page; empty in a store. */
  url: string;
  merchantId?: number | string;
  storeId?: number | string;
  productId?: number | string;
  productName?: string;
  isProduct: boolean;
  categoryName?: string;
  isSingleUseCardStore?: boolean;
  context: 'within browser' | 'instore';
  orderId?: number | string;
  merchantName?: string;
}
