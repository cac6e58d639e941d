export const ANCHORED_ADAPTIVE_BANNER = 'ANCHORED_ADAPTIVE_BANNER';

export interface BannerAdProps {
  unitId: string;
  /** Width and height, as in "343x53", or `ANCHORED_ADAPTIVE_BANNER`. */
  size: string;
  requestNonPersonalizedAdsOnly: boolean;
  onAdFailedToLoad: (error: { message: string }) => void;
}
