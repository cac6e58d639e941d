/*
 * Answers for the loyalty program: points and tiers, offers and their activation, enrollment,
 * sweepstakes and the dates of a quest. Routes about the program itself go through participantOf,
 * which turns away held-out consumers before anything is read or changed; the sweepstakes and the
 * quest dates need no more than a session. The routes work on what loyaltyOf holds for the
 * consumer and partly write to it directly, so they depend on getting the same object each time.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { ApiError } from '../../errors';
import { hostOf } from '../../links';
import { movedPaymentFor, tierInfoFor } from '../../loyalty/explanations';
import { offerRecord } from '../../loyalty/offerRecord';
import { tiersFor } from '../../loyalty/tierBenefits';
import { waysToEarnFor } from '../../loyalty/waysToEarn';
import type { Consumer } from '../../state/consumers';
import { addDays, addMonths, dateFromNow, timeFromNow } from '../../state/dates';
import { hasBought } from '../../state/orders/orders';
import {
  claim,
  claimableCount,
  isLocked,
  joinLoyalty,
  loyaltyOf,
  MOST_LATE_PAYMENTS,
  POINTS_PER_OFFER,
  tierOf,
  TIERS,
} from '../../state/rewards/loyalty';
import { consumerOf } from '../../state/sessions';

/** The program doesn't know whom it leaves out. */
const participantOf = (request: FastifyRequest) => {
  const consumer = consumerOf(request);
  if (loyaltyOf(consumer).isHeldOut) throw new ApiError(404, 'NOT_FOUND');
  return consumer;
};

/**
 * Someone who signed up exactly this many days ago still takes part, as only an earlier date
 * counts as held out.
 */
const QUEST_DAYS = 60;
/** Its sweepstakes has rules for residents of these alone. */
const QUEST_COUNTRIES = ['AU', 'US'];

/** Points are counted from one anniversary of the sign-up to the next. */
const yearOf = (signUpDate: string) => {
  // Finds the first anniversary after today by comparing dates as text, which needs them written
  // year first. With a sign-up on 2023-03-10 and today being 2025-03-10, next moves from
  // 2024-03-10 over 2025-03-10 to 2026-03-10. The year then starts on 2025-03-10, so an
  // anniversary already belongs to the new year, and its last day is 2026-03-09.
  let next = addMonths(signUpDate, 12);
  while (next <= dateFromNow(0)) next = addMonths(next, 12);
  return { startDate: addMonths(next, -12), next };
};

const statusRecord = (consumer: Consumer) => {
  const held = loyaltyOf(consumer);
  const { isEnrolled, points, latePayments, signUpDate } = held;
  const tier = tierOf(points);
  // Past the last tier this is undefined, which makes both nextTier and pointsToNextTier null for
  // those at the top.
  const nextTier = TIERS[TIERS.indexOf(tier) + 1];
  const { startDate, next } = yearOf(signUpDate);
  const bonusPoints = waysToEarnFor(consumer);
  // pointsToNextOffer doesn't reach 0: were an offer to cost 1000 points, 2300 points would leave
  // 700 to go, and exactly 2000 would leave a full 1000. Only ways to earn that were already
  // acquired count towards totalBonusPoints.
  return {
    nuvraStatus: {
      isEnrolled,
      isLocked: isLocked(held),
      currentTier: tier.tierId,
      eligibleForGiftCard: true,
      statusExpirationDate: next,
      statusCreationDate: `${signUpDate}T09:00:00.000Z`,
      isHeldoutFromChallenges: false,
      isHeldoutFrom60DaysQuest:
        signUpDate < dateFromNow(-QUEST_DAYS) || !QUEST_COUNTRIES.includes(consumer.countryCode),
      isHeldoutFromGroupPointChallenges: false,
      giftCardTieringEnabled: true,
      hasBeenOneYearSinceFirstOrder: hasBought(consumer) && signUpDate < dateFromNow(-365),
    },
    cycleProgress: {
      startDate,
      endDate: addDays(next, -1),
      currentPoints: points,
      pointsToNextTier: nextTier ? nextTier.eligiblePoints - points : null,
      pointsToKeepCurrTier: 0,
      pointsToNextOffer: POINTS_PER_OFFER - (points % POINTS_PER_OFFER),
      nextTier: nextTier?.tierId ?? null,
      earnedTier: tier.tierId,
      numOfLatePayments: latePayments,
      maximumLatePayments: MOST_LATE_PAYMENTS,
      bonusPoints,
      totalBonusPoints: bonusPoints.reduce((sum, way) => sum + (way.acquired ? way.points : 0), 0),
    },
    offerInfo: { pointsPerOffer: POINTS_PER_OFFER },
    changePaymentDate: { content: movedPaymentFor(consumer) },
    tiers: tiersFor(consumer),
  };
};

const offersRecord = (consumer: Consumer, host: string) => {
  const held = loyaltyOf(consumer);
  const count = claimableCount(held);
  return {
    offers: held.offers.map(offer => offerRecord(offer, consumer, host)),
    availableOffersCount: count,
    availableOffersCurrentCycleCount: count,
    pointsEarnedTowardNextOffer: held.points % POINTS_PER_OFFER,
    totalPointsForNextOffer: POINTS_PER_OFFER,
  };
};

/**
 * Checks everything before it claims, so a refused request claims nothing. The order decides which
 * error is seen: 403 without enrollment, then 409 if one of the offers isn't available, then 422
 * if the activations don't suffice. With three offers wanted and one of them free, two have to be
 * covered; a claimable count of 1 refuses all three.
 */
const activate = (consumer: Consumer, offerIds: number[]) => {
  const held = loyaltyOf(consumer);
  if (!held.isEnrolled) throw new ApiError(403, 'FORBIDDEN');
  // The ids are made numbers first, so "7" sent as text still finds offer 7. Filtering the held
  // offers, not the ids, makes a repeated id count once.
  const wanted = held.offers.filter(({ offerId }) => offerIds.map(Number).includes(offerId));
  if (wanted.some(({ status }) => status !== 'AVAILABLE')) throw new ApiError(409, 'conflict');
  const paid = wanted.filter(({ isFreeToActivate }) => !isFreeToActivate).length;
  if (paid > claimableCount(held)) throw new ApiError(422, 'INSUFFICIENT_OFFER_ACTIVATIONS');
  claim(consumer, wanted);
};

const sweepstakesRecord = (consumer: Consumer, id: string) => {
  const { sweepstakes, isEnrolled } = loyaltyOf(consumer);
  return {
    sweepstakesOptIn: sweepstakes.has(id),
    nuvraOptIn: isEnrolled,
    optInDate: sweepstakes.get(id) ?? null,
  };
};

export const loyalty = async (server: FastifyInstance) => {
  server.get('/loyalty/v2/loyalty-status-v2', async request =>
    statusRecord(participantOf(request)),
  );
  server.get('/loyalty/v2/tier-info', async request => ({
    info: tierInfoFor(participantOf(request)),
  }));
  server.put<{ Body: { isEnrolled: boolean } }>('/loyalty/v2/change-enrollment', async request => {
    const consumer = participantOf(request);
    const { isEnrolled } = request.body;
    // Joining has its own function, while leaving just clears the flag and touches neither points
    // nor offers here.
    if (isEnrolled) joinLoyalty(consumer);
    else loyaltyOf(consumer).isEnrolled = false;
    return { isEnrolled };
  });

  server.get('/loyalty/v2/offers', async request =>
    offersRecord(participantOf(request), hostOf(request)),
  );
  server.post<{ Body: { offerIds: number[] } }>('/loyalty/v2/offers/activate', async request => {
    const consumer = participantOf(request);
    activate(consumer, request.body.offerIds);
    // Built after the claim, so the answer already has the new counts.
    return offersRecord(consumer, hostOf(request));
  });

  server.get('/loyalty/v2/npuf-enrollment-status', async request => ({
    npufEnrollment: loyaltyOf(participantOf(request)).hasNothingUpFront,
  }));
  server.put<{ Body: { enrollNPUF: boolean } }>(
    '/loyalty/v2/change-npuf-enrollment',
    async request => {
      const held = loyaltyOf(participantOf(request));
      held.hasNothingUpFront = request.body.enrollNPUF;
      return { npufEnrollment: held.hasNothingUpFront };
    },
  );

  // Open to everybody: the membership's waitlist is one of them.
  server.get<{ Params: { id: string } }>('/loyalty/v2/sweepstakes/status/:id', async request =>
    sweepstakesRecord(consumerOf(request), request.params.id),
  );
  server.post<{ Body: { sweepstakesId: string | number } }>(
    '/loyalty/v2/sweepstakes/opt-in',
    async request => {
      const consumer = consumerOf(request);
      // The id may arrive as a number, but the status route reads it from the path as text. The
      // map's keys must be text for the two to meet.
      const id = String(request.body.sweepstakesId);
      const { sweepstakes } = loyaltyOf(consumer);
      // Entering again keeps the date of the first entry.
      if (!sweepstakes.has(id)) sweepstakes.set(id, timeFromNow(0));
      return sweepstakesRecord(consumer, id);
    },
  );

  server.get('/loyalty/v2/quest/config', async request => {
    // The dates are the same for everybody, so the consumer isn't used; the call is there for the
    // session alone.
    consumerOf(request);
    return { questStartDate: dateFromNow(-90), questLastEntryDate: dateFromNow(60) };
  });
};
