import type { MoneyText, MoneyToShow } from '#/core/i18n/money';

export const CASHBACK_STATUS = {
  NOT_ENROLLED: 'NOT_ENROLLED',
  ENROLLED: 'ENROLLED',
  /** Joined, but the offers aren't ready yet. */
  ENROLLED_PENDING: 'ENROLLED_PENDING',
  EXPIRED: 'EXPIRED',
  OPTED_OUT_PENDING: 'OPTED_OUT_PENDING',
  OPTED_OUT: 'OPTED_OUT',
} as const;

type CashbackStatus = keyof typeof CASHBACK_STATUS;

export type CashbackStatusRecord = { status?: CashbackStatus; hold_out?: boolean } | null;

export interface CashbackBalances {
  /** What can be redeemed now. */
  currentBalance?: MoneyText;
  lifetimeBalance?: MoneyText;
}

/** A promotion that earnings buy. It costs what it is worth. */
export interface CashbackCampaign {
  campaignId: string;
  value: MoneyText;
}

/** A merchant's shop nearby with an offer. */
export interface CashbackOfferLocation {
  locationId: string;
  offerId: string;
  merchantId: string;
  merchantName: string;
  offerTitle: string;
  logoUrl?: string;
  backgroundUrl?: string;
  isMembershipExclusive?: boolean;
  fullAddress?: string;
  latitude: string | number;
  longitude: string | number;
  /** With its unit, as the back-end words it. */
  distanceToUser?: string;
}

export interface CashbackOffer {
  offerId: string;
  title: string;
  merchantName: string;
  logoUrl?: string;
  backgroundUrl?: string;
  expiryDate?: string | null;
  channels?: string[] | null;
  minimumSpend?: MoneyToShow | null;
  maximumSpend?: MoneyToShow | null;
  maximumReward?: MoneyToShow | null;
  redeemableOnce?: boolean;
  visitType?: 'SINGLE' | 'MULTI' | 'CUMULATIVE';
  minimumVisits?: number;
  isLocationSpecific?: boolean;
  isMembershipExclusive?: boolean;
  termsAndConditions?: string | null;
  /** "AVAILABLE" until the consumer activates it. */
  status?: string;
}

export interface CashbackState {
  balances?: CashbackBalances;
  campaigns?: CashbackCampaign[];
  cashbackOfferLocations?: CashbackOfferLocation[];
  cashbackOffers?: Record<string, CashbackOffer>;
  status?: CashbackStatus;
  isHoldout?: boolean;
  /** The card tab waits for this. */
  isCashbackLoaded: boolean;
}
