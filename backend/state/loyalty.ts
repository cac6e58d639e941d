import { stores } from '../shop/stores';
import { dateFromNow, timeFromNow } from './dates';
import { perConsumer } from './perConsumer';

type OfferStatus = 'AVAILABLE' | 'ACTIVATED' | 'REDEEMED' | 'EXPIRED';

export interface LoyaltyOffer {
  offerId: number;
  store: (typeof stores)[number];
  status: OfferStatus;
  percent: number;
  isFreeToActivate: boolean;
  activatedDate: string | null;
  expirationDate: string | null;
}

export const TIERS = [
  { tierId: '1', tierName: 'Bronze', eligiblePoints: 0 },
  { tierId: '2', tierName: 'Silver', eligiblePoints: 20 },
  { tierId: '3', tierName: 'Gold', eligiblePoints: 60 },
];
export const POINTS_PER_OFFER = 10;
export const DAYS_TO_REDEEM = 14;

const offer = (index: number, status: OfferStatus): LoyaltyOffer => ({
  offerId: 9001 + index,
  store: stores[index],
  status,
  percent: 10 + index * 5,
  isFreeToActivate: index === 0,
  activatedDate: status === 'AVAILABLE' ? null : timeFromNow(-5),
  expirationDate: status === 'AVAILABLE' ? null : timeFromNow(DAYS_TO_REDEEM - 5),
});

export const loyaltyOf = perConsumer(({ hasHistory }) => ({
  isEnrolled: hasHistory,
  points: hasHistory ? 34 : 0,
  memberSince: dateFromNow(hasHistory ? -200 : 0),
  hasNothingUpFront: false,
  sweepstakes: new Map<string, string>(),
  offers: [
    offer(0, 'AVAILABLE'),
    offer(2, 'AVAILABLE'),
    offer(5, 'AVAILABLE'),
    offer(6, hasHistory ? 'ACTIVATED' : 'AVAILABLE'),
    ...(hasHistory ? [offer(8, 'REDEEMED'), offer(9, 'EXPIRED')] : []),
  ],
}));

export const tierOf = (points: number) =>
  TIERS.findLast(({ eligiblePoints }) => points >= eligiblePoints) ?? TIERS[0];
