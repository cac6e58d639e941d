/** What a payment has earned. */
export interface LoyaltyToastInfo {
  toastType?: 'default' | 'points' | 'tier' | 'offer';
  tierEarned?: string | null;
  pointsEarned?: string | null;
}

/** A paragraph of HTML, or a table. */
export type ChangePaymentDateEntry = string | { label: string; value: string | number }[];
