import type { FastifyInstance } from 'fastify';

import { ApiError } from '../../errors';
import { hostOf, logoOf, photoOf } from '../../links';
import type { Consumer } from '../../state/consumers';
import { dateFromNow, timeFromNow } from '../../state/dates';
import {
  DAYS_TO_REDEEM,
  loyaltyOf,
  POINTS_PER_OFFER,
  tierOf,
  TIERS,
  type LoyaltyOffer,
} from '../../state/loyalty';
import { consumerOf } from '../../state/sessions';

const BENEFITS = [
  {
    title: 'Points for payments on time',
    icon: '⭐',
    description: 'Each payment that comes in time earns a point.',
    benefitType: 'points',
    npufBenefit: false,
    contents: ['<p>Pay on time or early. Points arrive the same day.</p>'],
    actionLink: '',
    actionTitle: '',
  },
  {
    title: 'Gift cards',
    icon: '🎁',
    description: 'Gift cards of shops that you like.',
    benefitType: 'giftCard',
    npufBenefit: false,
    contents: ['<p>Pay gift cards in four parts.</p>'],
    actionLink: '',
    actionTitle: '',
  },
  {
    title: 'Nothing up front',
    icon: '🌱',
    description: 'Make your first payment two weeks later.',
    benefitType: 'npuf',
    npufBenefit: true,
    contents: ['<p>Switch it on, and your first payment moves by two weeks.</p>'],
    actionLink: '',
    actionTitle: '',
  },
];

const statusRecord = (consumer: Consumer) => {
  const { isEnrolled, points, memberSince } = loyaltyOf(consumer);
  const tier = tierOf(points);
  const nextTier = TIERS[TIERS.indexOf(tier) + 1];
  return {
    nuvraStatus: {
      isEnrolled,
      isLocked: false,
      currentTier: tier.tierId,
      eligibleForGiftCard: true,
      statusExpirationDate: dateFromNow(165),
      statusCreationDate: memberSince,
      isHeldoutFromChallenges: false,
      isHeldoutFrom60DaysQuest: true,
      isHeldoutFromGroupPointChallenges: false,
      giftCardTieringEnabled: true,
      hasBeenOneYearSinceFirstOrder: consumer.hasHistory,
    },
    cycleProgress: {
      startDate: dateFromNow(-200),
      endDate: dateFromNow(165),
      currentPoints: points,
      pointsToNextTier: nextTier ? nextTier.eligiblePoints - points : null,
      pointsToKeepCurrTier: 0,
      pointsToNextOffer: POINTS_PER_OFFER - (points % POINTS_PER_OFFER),
      nextTier: nextTier?.tierId ?? null,
      earnedTier: tier.tierId,
      numOfLatePayments: 0,
      maximumLatePayments: 2,
      bonusPoints: [
        { title: 'Shop in the app', points: '5', acquired: true, isChallenge: false },
        { title: 'Buy something in store', points: '5', acquired: false, isChallenge: false },
      ],
      totalBonusPoints: 5,
    },
    offerInfo: { pointsPerOffer: POINTS_PER_OFFER },
    changePaymentDate: { content: ['<p>Moving a payment keeps its points.</p>'] },
    tiers: TIERS.map((held, index) => ({ ...held, benefits: BENEFITS.slice(0, index + 1) })),
  };
};

const offerRecord = (offer: LoyaltyOffer, host: string) => ({
  offerId: offer.offerId,
  status: offer.status,
  channels: offer.store.hasLocations ? ['ONLINE', 'IN_STORE'] : ['ONLINE'],
  daysToRedeemAfterActivation: DAYS_TO_REDEEM,
  description: `${offer.percent}% off at ${offer.store.name}`,
  headlineShortTitle: `${offer.percent}% off`,
  headlineTitle: `${offer.percent}% off`,
  headlineText: `your next order at ${offer.store.name}`,
  startDate: timeFromNow(-20),
  endDate: timeFromNow(40),
  locations: '',
  merchantIds: [offer.store.merchantId],
  merchantName: offer.store.name,
  merchantShopId: offer.store.id,
  merchantShopLogoUrl: logoOf(offer.store, host),
  merchantShopMainImageUrl: photoOf(offer.store.id, host),
  merchantShopUrl: `${host}/shop/stores/${offer.store.id}`,
  activatedDate: offer.activatedDate ?? '',
  expirationDate: offer.expirationDate ?? '',
  redemptionDate: offer.status === 'REDEEMED' ? timeFromNow(-2) : '',
  termsAndConditions: 'One discount for each order.',
  isFreeToActivate: offer.isFreeToActivate,
});

const offersRecord = (consumer: Consumer, host: string) => {
  const { offers, points } = loyaltyOf(consumer);
  const earned = Math.floor(points / POINTS_PER_OFFER);
  const used = offers.filter(held => held.status !== 'AVAILABLE' && !held.isFreeToActivate).length;
  return {
    offers: offers.map(offer => offerRecord(offer, host)),
    availableOffersCount: Math.max(earned - used, 0),
    availableOffersCurrentCycleCount: earned,
    pointsEarnedTowardNextOffer: points % POINTS_PER_OFFER,
    totalPointsForNextOffer: POINTS_PER_OFFER,
  };
};

const activate = (consumer: Consumer, offerIds: number[], host: string) => {
  const { offers } = loyaltyOf(consumer);
  const wanted = offers.filter(({ offerId }) => offerIds.map(Number).includes(offerId));
  const paid = wanted.filter(({ isFreeToActivate }) => !isFreeToActivate).length;
  if (wanted.some(({ status }) => status !== 'AVAILABLE')) throw new ApiError(409, 'conflict');
  if (paid > offersRecord(consumer, host).availableOffersCount) {
    throw new ApiError(412, 'precondition_failed', 'There are not enough points');
  }
  for (const offer of wanted) {
    offer.status = 'ACTIVATED';
    offer.activatedDate = timeFromNow(0);
    offer.expirationDate = timeFromNow(DAYS_TO_REDEEM);
  }
};

const sweepstakesRecord = (consumer: Consumer, id: string) => {
  const { sweepstakes, isEnrolled } = loyaltyOf(consumer);
  return {
    sweepstakesOptIn: sweepstakes.has(id),
    nuvraOptIn: isEnrolled,
    optInDate: sweepstakes.get(id) ?? null,
  };
};

const INFO = [
  {
    title: 'Earning points',
    contents: [
      'You earn a point each time you pay on time.',
      [{ description: 'A payment on time', value: 1 }],
    ],
  },
  {
    title: 'Tiers',
    contents: [
      'Your points start again once a year.',
      TIERS.map(({ tierName, eligiblePoints }) => ({
        description: tierName,
        value: eligiblePoints,
      })),
    ],
  },
];

export const loyalty = async (server: FastifyInstance) => {
  server.get('/loyalty/v2/loyalty-status-v2', async request => statusRecord(consumerOf(request)));
  server.get('/loyalty/v2/tier-info', async request => {
    consumerOf(request);
    return { info: INFO };
  });
  server.put<{ Body: { isEnrolled: boolean } }>('/loyalty/v2/change-enrollment', async request => {
    const held = loyaltyOf(consumerOf(request));
    held.isEnrolled = request.body.isEnrolled;
    return { isEnrolled: held.isEnrolled };
  });

  server.get('/loyalty/v2/offers', async request =>
    offersRecord(consumerOf(request), hostOf(request)),
  );
  server.post<{ Body: { offerIds: number[] } }>('/loyalty/v2/offers/activate', async request => {
    const consumer = consumerOf(request);
    activate(consumer, request.body.offerIds, hostOf(request));
    return offersRecord(consumer, hostOf(request));
  });

  server.get('/loyalty/v2/npuf-enrollment-status', async request => ({
    npufEnrollment: loyaltyOf(consumerOf(request)).hasNothingUpFront,
  }));
  server.put<{ Body: { enrollNPUF: boolean } }>(
    '/loyalty/v2/change-npuf-enrollment',
    async request => {
      const held = loyaltyOf(consumerOf(request));
      held.hasNothingUpFront = request.body.enrollNPUF;
      return { npufEnrollment: held.hasNothingUpFront };
    },
  );

  server.get<{ Params: { id: string } }>('/loyalty/v2/sweepstakes/status/:id', async request =>
    sweepstakesRecord(consumerOf(request), request.params.id),
  );
  server.post<{ Body: { sweepstakesId: string | number } }>(
    '/loyalty/v2/sweepstakes/opt-in',
    async request => {
      const consumer = consumerOf(request);
      const id = String(request.body.sweepstakesId);
      loyaltyOf(consumer).sweepstakes.set(id, timeFromNow(0));
      return sweepstakesRecord(consumer, id);
    },
  );

  server.get('/loyalty/v2/quest/config', async request => {
    consumerOf(request);
    return { questStartDate: dateFromNow(-30), questLastEntryDate: dateFromNow(60) };
  });
};
