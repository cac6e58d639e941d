/** What a payment has earned. */
export interface LoyaltyToastInfo {
  toastType?: 'default' | 'points' | 'tier' | 'offer';
  tierEarned?: string | null;
  pointsEarned?: string | null;
}
