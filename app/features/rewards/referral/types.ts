export type ReferralCodeAnswer = { response?: { referralCode?: string } | null } | null;

export interface ReferralState {
  /** The last request for the code has ended, well or badly. */
  isFetched: boolean;
  referralCode?: string;
  errorMessage: string | null;
}
