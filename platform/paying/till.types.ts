/** What the stand-in for a store's till offers. */
export interface TillSetUp {
  stores: { id: number; name: string }[];
  currency: string;
  /** Reasons, each with its name. */
  declines: Record<string, string>;
  /** Whether there is something to refund. */
  hasPurchase: boolean;
}

export interface TillCharge {
  storeId: string;
  amount: string;
  /** Empty, the back-end decides. */
  reason: string;
}
