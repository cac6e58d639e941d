import { type Store, stores } from '../../shop/stores';
import type { Consumer } from '../consumers';
import { dateFromNow, timeFromNow } from '../dates';
import { isActive, isOverdue, type Order, owedOf, type Payment } from '../orders/ledger';
import { takeCollected } from '../orders/orders';
import { perConsumer } from '../perConsumer';
import type { Discount, Purchase } from './discounts';
import { deedsOf } from './extraPoints';
import { addWelcomeCoupon } from './promoWallet';

type OfferStatus = 'AVAILABLE' | 'ACTIVATED' | 'REDEEMED' | 'EXPIRED';

export interface LoyaltyOffer {
  offerId: number;
  /** None for the welcome offer, which holds in any shop. */
  store?: Store;
  status: OfferStatus;
  percent: number;
  isFreeToActivate: boolean;
  startDate: string;
  endDate: string;
  activatedDate: string;
  expirationDate: string;
  redemptionDate: string;
}

export const TIERS = [
  { tierId: '1', tierName: 'Mint', eligiblePoints: 0 },
  { tierId: '2', tierName: 'Gold', eligiblePoints: 200 },
  { tierId: '3', tierName: 'Platinum', eligiblePoints: 400 },
  { tierId: '4', tierName: 'Diamond', eligiblePoints: 700 },
];
export const POINTS_PER_OFFER = 100;
export const POINTS_PER_PAYMENT = 10;
export const DAYS_TO_REDEEM = 14;
const DAYS_OF_AN_OFFER = 30;
export const MOST_LATE_PAYMENTS = 3;

/** Of an order, only so many payments earn points. */
const EARNING_PAYMENTS = 4;

/** None once it is paid off or refunded. */
export const pointsOfOrder = (order: Order) =>
  isActive(order) ? POINTS_PER_PAYMENT * Math.min(order.instalments.length, EARNING_PAYMENTS) : 0;

export const tierOf = (points: number) =>
  TIERS.findLast(({ eligiblePoints }) => points >= eligiblePoints) ?? TIERS[0];

type OfferSeed = [
  shop: string | null,
  percent: number,
  status: OfferStatus,
  /** When it began and when it ends. */
  days?: [number, number],
  isFreeToActivate?: boolean,
];

const CLAIMABLE: OfferSeed[] = [
  [null, 10, 'AVAILABLE', [-12, 48], true],
  ['Sunday Linen', 15, 'AVAILABLE', [-8, 30], true],
  ['Copper Kettle Co', 20, 'AVAILABLE', [-1, 44]],
  ['Harbour Tailors', 15, 'AVAILABLE', [-30, 2]],
  ['Blue Door Books', 10, 'AVAILABLE', [-14, 21]],
  ['Stride Yard', 25, 'AVAILABLE', [-9, 16]],
];

/** What who has bought before has claimed. */
const CLAIMED: OfferSeed[] = [
  ['Fern & Thread', 10, 'ACTIVATED'],
  ['Saffron Table', 15, 'ACTIVATED'],
  ['Ivory Lane', 20, 'REDEEMED'],
  ['Trail & Tarn', 10, 'REDEEMED'],
  ['Tidewater Swim', 30, 'EXPIRED'],
];

const toOffer = (
  [shop, percent, status, [start, end] = [-40, 20], isFreeToActivate = false]: OfferSeed,
  index: number,
): LoyaltyOffer => {
  const claimedDaysAgo = { AVAILABLE: null, ACTIVATED: 5, REDEEMED: 11 + index, EXPIRED: 25 }[
    status
  ];
  return {
    offerId: 9001 + index,
    store: stores.find(({ name }) => name === shop),
    status,
    percent,
    isFreeToActivate,
    startDate: timeFromNow(start),
    endDate: timeFromNow(end),
    activatedDate: claimedDaysAgo === null ? '' : timeFromNow(-claimedDaysAgo),
    expirationDate: claimedDaysAgo === null ? '' : timeFromNow(DAYS_TO_REDEEM - claimedDaysAgo),
    redemptionDate: status === 'REDEEMED' ? timeFromNow(-index) : '',
  };
};

interface Standing {
  isEnrolled: boolean;
  points: number;
  latePayments: number;
  daysSinceSignUp: number;
  /** Of the offers that the points have brought. */
  claims: number;
}

const NEWCOMER: Standing = {
  isEnrolled: false,
  points: 0,
  latePayments: 0,
  daysSinceSignUp: 0,
  claims: 0,
};
const MEMBER: Standing = {
  isEnrolled: true,
  points: 150,
  latePayments: 1,
  daysSinceSignUp: 550,
  claims: 0,
};
const PUNCTUAL_MEMBER: Standing = { ...MEMBER, points: 290, latePayments: 0, claims: 1 };

const standingOf = ({ hasHistory, behaviour, loyalty }: Consumer): Standing => {
  if (loyalty === 'not-joined') return { ...NEWCOMER, daysSinceSignUp: 550 };
  if (loyalty === 'near-tier') return { ...PUNCTUAL_MEMBER, points: 190 };
  if (loyalty === 'new-consumer') return { ...NEWCOMER, daysSinceSignUp: 25 };
  if (loyalty === 'new-member')
    return { ...PUNCTUAL_MEMBER, points: 140, daysSinceSignUp: 59, claims: 0 };
  if (!hasHistory) return NEWCOMER;
  if (behaviour === 'late-payment')
    return { ...MEMBER, points: 60, latePayments: MOST_LATE_PAYMENTS };
  if (behaviour === 'long-history') return { ...PUNCTUAL_MEMBER, points: 760, claims: 4 };
  return behaviour === 'on-time' ? PUNCTUAL_MEMBER : MEMBER;
};

const heldBy = perConsumer(consumer => {
  const { daysSinceSignUp, ...standing } = standingOf(consumer);
  const { isEnrolled } = standing;
  const isSettled = isEnrolled && consumer.loyalty !== 'new-member';
  return {
    ...standing,
    isHeldOut: consumer.loyalty === 'held-out',
    signUpDate: dateFromNow(-daysSinceSignUp),
    hasBeenWelcomed: isEnrolled,
    hasNothingUpFront: false,
    /** When each was entered. */
    sweepstakes: new Map<string, string>(),
    offers: [...CLAIMABLE, ...(isSettled ? CLAIMED : [])].map(toOffer),
    /** Ids of the deeds whose points are among the others. */
    rewardedDeeds: new Set(isEnrolled ? deedsOf(consumer).map(({ id }) => id) : []),
  };
});

type Loyalty = ReturnType<typeof heldBy>;

export const isLocked = ({ latePayments }: Loyalty) => latePayments >= MOST_LATE_PAYMENTS;

/** A claimed offer runs out. One that nobody has claimed begins again. */
const age = (offer: LoyaltyOffer) => {
  const now = timeFromNow(0);
  if (offer.status === 'ACTIVATED' && offer.expirationDate <= now) offer.status = 'EXPIRED';
  if (offer.status !== 'AVAILABLE' || offer.endDate > now) return;
  offer.startDate = now;
  offer.endDate = timeFromNow(DAYS_OF_AN_OFFER);
};

/** What a member has done since the last look has brought its points. */
export const loyaltyOf = (consumer: Consumer) => {
  const held = heldBy(consumer);
  held.offers.forEach(age);
  const collected = takeCollected(consumer);
  if (!held.isEnrolled || isLocked(held)) return held;
  for (const { order, payments } of collected) held.points += pointsForTimely(order, payments);
  for (const { id, points } of deedsOf(consumer)) {
    if (!held.rewardedDeeds.has(id)) held.points += points;
    held.rewardedDeeds.add(id);
  }
  return held;
};

/** The first time brings what the sign-up promises. */
export const joinLoyalty = (consumer: Consumer) => {
  const held = heldBy(consumer);
  held.isEnrolled = true;
  if (!held.hasBeenWelcomed) addWelcomeCoupon(consumer);
  held.hasBeenWelcomed = true;
};

export const claimableCount = ({ isEnrolled, points, claims }: Loyalty) =>
  isEnrolled ? Math.max(Math.floor(points / POINTS_PER_OFFER) - claims, 0) : 0;

const pointsForTimely = ({ instalments }: Order, payments: Payment[]) =>
  POINTS_PER_PAYMENT *
  payments.filter(({ instalment }) => instalments.indexOf(instalment) < EARNING_PAYMENTS).length;

/** Each instalment that is settled in time earns points. Ask before the payment is booked. */
export const pointsFor = (order: Order, payments: Payment[]) =>
  pointsForTimely(
    order,
    payments.filter(
      ({ instalment, amount }) => !isOverdue(instalment) && amount === owedOf(instalment),
    ),
  );

/** Adds points, and gives what the app is told of them. */
export const earnPoints = (consumer: Consumer, earned: number) => {
  const held = loyaltyOf(consumer);
  const told = (toastType: string, tierEarned: string | null = null) => ({
    toastType,
    tierEarned,
    pointsEarned: String(earned),
  });
  if (held.isHeldOut || isLocked(held)) return { ...told('default'), pointsEarned: '0' };
  if (!held.isEnrolled) return told('points');

  const before = { tier: tierOf(held.points), offers: claimableCount(held) };
  held.points += earned;
  const tier = tierOf(held.points);
  if (tier !== before.tier) return told('tier', tier.tierId);
  return told(claimableCount(held) > before.offers ? 'offer' : 'points');
};

/** Offers that cost points count against those that the points have brought. */
export const claim = (consumer: Consumer, offers: LoyaltyOffer[]) => {
  const held = loyaltyOf(consumer);
  held.claims += offers.filter(({ isFreeToActivate }) => !isFreeToActivate).length;
  for (const offer of offers) {
    offer.status = 'ACTIVATED';
    offer.activatedDate = timeFromNow(0);
    offer.expirationDate = timeFromNow(DAYS_TO_REDEEM);
  }
};

/** What the claimed offers take off a purchase. */
export const offerDiscounts = (consumer: Consumer, { store, cents }: Purchase): Discount[] =>
  loyaltyOf(consumer)
    .offers.filter(offer => offer.status === 'ACTIVATED' && (!offer.store || offer.store === store))
    .map(offer => ({
      cents: Math.round((cents * offer.percent) / 100),
      spend: () => {
        offer.status = 'REDEEMED';
        offer.redemptionDate = timeFromNow(0);
      },
    }));
