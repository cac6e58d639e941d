import { unescapeHtml } from '#/core/helpers/escapeHtml';
import { recordsOf } from '#/core/helpers/foreignValues';
import { addProtocolIfNotPresent } from '#/core/helpers/url';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import {
  type GiftCardsAnswer,
  type GPCOptInAnswer,
  type GPCSharedInviteAnswer,
  type GroupPointChallenge,
  type GroupPointChallengesState,
  LOYALTY_OFFERS_STATUSES,
  type LoyaltyCycleProgress,
  type LoyaltyGiftCardItem,
  type LoyaltyOffer,
  type LoyaltyOffersAnswer,
  type LoyaltyOfferStatus,
  type LoyaltyState,
  type LoyaltyStatus,
  type LoyaltyStatusAnswer,
} from './types';

const text = <Fallback = ''>(value: unknown, fallback = '' as Fallback) =>
  typeof value === 'string' ? value : fallback;

const number = <Fallback = 0>(value: unknown, fallback = 0 as Fallback) =>
  typeof value === 'number' ? value : fallback;

const flag = (value: unknown, fallback = false) => (typeof value === 'boolean' ? value : fallback);

const list = <Entry>(value: unknown): Entry[] => (Array.isArray(value) ? value : []);

/** A missing date must not read as today. */
const date = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number'
    ? dateFormatter.formatAs(value, 'MMM DD, YYYY', dateFormatter.FORMAT_TYPE.SHORT)
    : '';

const statusFields = (status: Record<string, unknown>) => ({
  isEnrolled: flag(status.isEnrolled),
  isLocked: flag(status.isLocked),
  currentTier: text(status.currentTier, '0'),
  eligibleForGiftCard: flag(status.eligibleForGiftCard),
  statusExpirationDate: date(status.statusExpirationDate),
  isHeldoutFromChallenges: flag(status.isHeldoutFromChallenges, true),
  isHeldoutFrom60DaysQuest: flag(status.isHeldoutFrom60DaysQuest, true),
  giftCardTieringEnabled: flag(status.giftCardTieringEnabled),
  hasBeenOneYearSinceFirstOrder: flag(status.hasBeenOneYearSinceFirstOrder),
  statusCreationDate: text(status.statusCreationDate),
  isHeldoutFromGroupPointChallenges: flag(status.isHeldoutFromGroupPointChallenges, true),
});

const cycleProgressOf = (progress: Record<string, unknown>): LoyaltyCycleProgress => ({
  startDate: date(progress.startDate),
  endDate: date(progress.endDate),
  pointsToNextTier: number(progress.pointsToNextTier, null),
  pointsToKeepCurrTier: number(progress.pointsToKeepCurrTier, null),
  pointsToNextOffer: number(progress.pointsToNextOffer),
  nextTier: text(progress.nextTier, null),
  currentPoints: number(progress.currentPoints),
  earnedTier: text(progress.earnedTier),
  numOfLatePayments: number(progress.numOfLatePayments),
  maximumLatePayments: number(progress.maximumLatePayments),
  bonusPoints: list(progress.bonusPoints),
  totalBonusPoints: number(progress.totalBonusPoints),
});

export const statusFromResponse = (previous: LoyaltyStatus, answer: LoyaltyStatusAnswer | null) =>
  ({
    status: {
      ...previous,
      ...statusFields(answer?.nuvraStatus ?? {}),
      isFetching: false,
      hasDoneFirstFetch: true,
    },
    cycleProgress: cycleProgressOf(answer?.cycleProgress ?? {}),
    changePaymentDate: { content: list(answer?.changePaymentDate?.content) },
    offerInfo: { pointsPerOffer: number(answer?.offerInfo?.pointsPerOffer) },
    tiers: list(answer?.tiers),
  }) satisfies Partial<LoyaltyState>;

const isOfferStatus = (value: unknown): value is LoyaltyOfferStatus =>
  Object.values<unknown>(LOYALTY_OFFERS_STATUSES).includes(value);

const offerFromResponse = (
  offer: Record<string, unknown>,
  answer: LoyaltyOffersAnswer,
): LoyaltyOffer => ({
  channels: list(offer.channels),
  daysToRedeemAfterActivation: number(offer.daysToRedeemAfterActivation),
  description: text(offer.description),
  endDate: text(offer.endDate),
  locations: text(offer.locations),
  merchantIds: list(offer.merchantIds),
  merchantName: text(offer.merchantName),
  merchantShopId: number(offer.merchantShopId),
  merchantShopLogoUrl: addProtocolIfNotPresent(text(offer.merchantShopLogoUrl)),
  merchantShopUrl: text(offer.merchantShopUrl),
  offerId: number(offer.offerId),
  pointsEarnedTowardNextOffer: number(answer.pointsEarnedTowardNextOffer),
  startDate: text(offer.startDate),
  activatedDate: text(offer.activatedDate),
  expirationDate: text(offer.expirationDate),
  redemptionDate: text(offer.redemptionDate),
  status: isOfferStatus(offer.status) ? offer.status : null,
  termsAndConditions: text(offer.termsAndConditions),
  merchantShopMainImageUrl: text(offer.merchantShopMainImageUrl),
  headlineShortTitle: text(offer.headlineShortTitle),
  headlineTitle: text(offer.headlineTitle, null),
  headlineText: text(offer.headlineText, null),
  isFreeToActivate: flag(offer.isFreeToActivate),
  totalPointsForNextOffer: number(answer.totalPointsForNextOffer),
  availableOffersCount: number(answer.availableOffersCount),
  isAffiliateOffer: false,
  isSUP: false,
});

/** Offers without a shop's address are left out. */
export const offersFromResponse = (answer: LoyaltyOffersAnswer | null) => ({
  hasDoneFirstFetch: true,
  offers: recordsOf(answer?.offers ?? [])
    .filter(({ merchantShopUrl }) => merchantShopUrl)
    .map(offer => offerFromResponse(offer, answer ?? {})),
  availableOffersCurrentCycle: number(answer?.availableOffersCurrentCycleCount),
  availableOffersCount: number(answer?.availableOffersCount),
});

export const giftCardsFromResponse = (answer: GiftCardsAnswer | null): LoyaltyGiftCardItem[] =>
  recordsOf(answer?.data ?? []).map(({ id, links, attributes }) => ({
    id: text(id),
    link: text(links?.self),
    merchantName: unescapeHtml(text(attributes?.name)),
    tierLevel: text(attributes?.tier_level),
    imageUrl: text(attributes?.imageUrl),
    supplier: text(attributes?.supplier),
  }));

/** The challenges after the consumer has joined one, whether from an invite or from the list. */
export const joinedFromResponse = (
  { data, challengeFromInvite }: GroupPointChallengesState,
  answer: GPCOptInAnswer | null,
): GroupPointChallenge[] => {
  const team = answer?.teamCurrentStatus;
  const joined = challengeFromInvite ?? data.find(({ uuid }) => uuid === team?.challengeUuid);
  if (!joined) return data;
  const updated = {
    ...joined,
    isOptedIn: flag(answer?.isOptedIn),
    teamCurrentStatus: team ?? joined.teamCurrentStatus,
  };
  if (data.length === 0) return [updated];
  return data.map(challenge => (challenge.uuid === updated.uuid ? updated : challenge));
};

/** The challenges after an invite: the points for it show at once. */
export const sharedInviteFromResponse = (
  data: readonly GroupPointChallenge[],
  answer: GPCSharedInviteAnswer | null,
): GroupPointChallenge[] =>
  data.map(challenge => {
    if (challenge.uuid !== answer?.groupPointChallengeUuid) return challenge;
    const { teamCurrentStatus: team, shareInvitePointIncentive } = challenge;
    return {
      ...challenge,
      sharedInvite: answer.sharedInvite,
      teamCurrentStatus: team && {
        ...team,
        users: recordsOf(team.users).map(user =>
          user.consumerUuid === answer.consumerUuid
            ? { ...user, sharedInvitePoints: shareInvitePointIncentive }
            : user,
        ),
      },
    };
  });
