import { shallowEqual } from 'react-redux';
import { createSelector, lruMemoize } from 'reselect';

import { getFeatureFlags, isFeatureFlagEnabled } from '#/core/featureFlags/readFlags';
import {
  getIsLoyaltyGPCEnabled,
  getIsSixtyDayQuestMobileFlagEnabled,
} from '#/core/featureFlags/selectors';
import { asText } from '#/core/helpers/foreignValues';
import { getCountryCode } from '#/core/requests/context';
import type { RootState } from '#/core/state/types';
import { getIsGuest } from '#/features/service/device/selectors';
import { getGPCHasEnded } from './challenges/time';
import { NOT_FOUND } from './constants';
import { isLoyaltyGiftCardMerchant } from './giftCards/eligibility';
import type {
  ChangePaymentDateEntry,
  LoyaltyTier,
  LoyaltyTierBenefit,
  LoyaltyToastInfo,
} from './types';

const isOn = (flag: string) => (state: RootState) => isFeatureFlagEnabled(state, flag);

/** A feature of the program: on for nobody who is held out of it. */
const isOnInProgram = (flag: string) => (state: RootState) =>
  getIsLoyaltyEnabled(state) && isFeatureFlagEnabled(state, flag);

// Whether the program and its features are on

export const getLoyaltyProgramV2Enabled = isOn('loyalty-program-v2');

/** Guests see the program; a consumer counts as held out until the device or the back-end says otherwise. */
export const getIsLoyaltyEnabled = (state: RootState): boolean =>
  getLoyaltyProgramV2Enabled(state) && (getIsGuest(state) || !state.loyalty.isHeldOut);

/** Until a first status has come, a consumer who is new to this phone may yet turn out to take part. */
export const getMayBeInLoyalty = (state: RootState): boolean =>
  getIsLoyaltyEnabled(state) ||
  (getLoyaltyProgramV2Enabled(state) && state.loyalty.status.errorKey !== NOT_FOUND);

/** Whether a consumer counts as held out only because the status failed to load. */
export const getHasLoyaltyFailed = (state: RootState): boolean =>
  getMayBeInLoyalty(state) && !getIsLoyaltyEnabled(state) && !!state.loyalty.status.errorKey;

export const getAffiliateOffersEnabled = isOn('loyalty-affiliate-offers');
export const getOffersRedesignEnabled = isOn('loyalty-offers-redesign');
export const getLoyaltyV2TotalOffersRedeemed = isOn('loyalty-v2-total-offers-redeemed');
export const getDealSharingEnabled = isOn('loyalty-deal-sharing');
export const getLoyaltyPersonalizedGiftCardsEnabled = isOn('loyalty-personalized-gift-cards');
export const getLoyaltyV2FeaturedOffersEnabled = isOnInProgram('loyalty-v2-featured-offers');
export const getLoyaltyV2GiftsCardsEnabled = isOnInProgram('loyalty-v2-gift-cards');
export const getLoyaltyV2NPUFOptInEnabled = isOnInProgram('loyalty-v2-npuf-opt-in');
export const getNPUFTenureRequirementEnabled = isOnInProgram('loyalty-v2-npuf-tenure-requirement');
export const getLoyaltyV2PaymentSuccessToastCustomEnabled = isOnInProgram(
  'loyalty-v2-payment-success-toast-custom',
);
export const getLoyaltyV2PaymentSuccessToastACHEnabled = isOnInProgram(
  'loyalty-v2-payment-success-toast-ach',
);
export const getLoyaltyV2NotificationIndicatorEnabled = isOnInProgram(
  'loyalty-v2-notifications-indicator',
);

export const getGiftCardTieringEnabled = (state: RootState) =>
  isFeatureFlagEnabled(state, 'loyalty-gift-card-tiering') &&
  state.loyalty.status.giftCardTieringEnabled;

export const getLoyaltyV2PointChallengesEnabled = (state: RootState) =>
  isOnInProgram('loyalty-v2-point-challenges')(state) &&
  !state.loyalty.status.isHeldoutFromChallenges;

export const getLoyaltyV2PointChallengesKevelEnabled = (state: RootState) =>
  getLoyaltyV2PointChallengesEnabled(state) &&
  isFeatureFlagEnabled(state, 'loyalty-v2-point-challenges-kevel');

export const getIsSixtyDayQuestEnabled = (state: RootState): boolean =>
  getIsSixtyDayQuestMobileFlagEnabled(state) && !state.loyalty.status.isHeldoutFrom60DaysQuest;

// What is still to be shown

export const getShowHubTutorial = (state: RootState) => state.loyalty.showHubTutorial;
export const getShowInAppBrowserOfferToast = (state: RootState) =>
  state.loyalty.showInAppBrowserOfferToast;
export const getShowTierUnlockedNotification = (state: RootState) =>
  getIsLoyaltyEnabled(state) && state.loyalty.showTierUnlockedBottomSheet;
export const getShowOfferSharingTooltip = (state: RootState) =>
  getDealSharingEnabled(state) && state.loyalty.showOfferSharingTooltip;

// Status

export const getLoyaltyStatus = (state: RootState) => state.loyalty.status;
export const getIsEnrolled = (state: RootState) => state.loyalty.status.isEnrolled;
export const getIsLocked = (state: RootState) => state.loyalty.status.isLocked;
export const getIsEligibleForGiftCard = (state: RootState) =>
  state.loyalty.status.eligibleForGiftCard;
export const getHasDoneFirstFetchStatus = (state: RootState) =>
  state.loyalty.status.hasDoneFirstFetch;
export const getHasBeenOneYearSinceFirstOrder = (state: RootState) =>
  state.loyalty.status.hasBeenOneYearSinceFirstOrder;
export const getLoyaltyStatusCreationDate = (state: RootState) =>
  state.loyalty.status.statusCreationDate;
export const getIsHeldoutFromGroupPointChallenges = (state: RootState) =>
  state.loyalty.status.isHeldoutFromGroupPointChallenges;
export const getNPUFEnrollment = (state: RootState) => state.loyalty.NPUFEnrollment;

export const isEligibleForGiftCardAndNotEnrolled = (merchantId: number) => (state: RootState) =>
  isLoyaltyGiftCardMerchant(merchantId, getCountryCode()) &&
  getIsEligibleForGiftCard(state) &&
  !getIsEnrolled(state);

export const getIsLoyaltyFetching = (state: RootState) => {
  const { status, offers, giftCards, nuvraAffiliateOffers, NPUFEnrollment } = state.loyalty;
  return (
    status.isFetching ||
    offers.isFetching ||
    giftCards.isFetching ||
    (getAffiliateOffersEnabled(state) && nuvraAffiliateOffers.isFetching) ||
    NPUFEnrollment.isFetching
  );
};

const NO_CONTENT: ChangePaymentDateEntry[] = [];

export const getLoyaltyV2ChangePaymentSectionContent = (state: RootState) =>
  (getIsLoyaltyEnabled(state) && state.loyalty.changePaymentDate?.content) || NO_CONTENT;

// Points

export const getCycleProgress = (state: RootState) => state.loyalty.cycleProgress;
export const getCurrentPoints = (state: RootState) => state.loyalty.cycleProgress.currentPoints;
export const getPointsToNextOffer = (state: RootState) =>
  state.loyalty.cycleProgress.pointsToNextOffer;
export const getPointsToNextTier = (state: RootState) =>
  state.loyalty.cycleProgress.pointsToNextTier;
export const getPointsPerOffer = (state: RootState) => state.loyalty.offerInfo.pointsPerOffer;
export const getLoyaltyPointsFromOrder = (state: RootState) => state.order.loyaltyPoints;

const getBonusPointsToShow = createSelector(
  [getCycleProgress, getIsLoyaltyGPCEnabled, getIsHeldoutFromGroupPointChallenges],
  ({ bonusPoints }, isOn, isHeldOut) =>
    bonusPoints.filter(({ isGroupChallenge }) => !isGroupChallenge || (isOn && !isHeldOut)),
);

export const getGPCFilteredBonusPoints = () => getBonusPointsToShow;

// Tiers, lowest first

export const getLoyaltyTiers = (state: RootState) => state.loyalty.tiers;

const getCurrentTierId = (state: RootState) => state.loyalty.status.currentTier;

export const getCurrentTier = (state: RootState): LoyaltyTier | undefined =>
  getLoyaltyTiers(state).findLast(({ tierId }) => tierId === getCurrentTierId(state));

export const getCurrentTierName = (state: RootState) => getCurrentTier(state)?.tierName ?? '';

export const getNextTier = (state: RootState) =>
  getLoyaltyTiers(state).find(({ tierId }) => tierId === getCycleProgress(state).nextTier) ??
  getCurrentTier(state);

/** How many tiers the consumer has reached: none where theirs isn't among the tiers. */
const countReached = (tiers: readonly LoyaltyTier[], currentId: string) =>
  tiers.findIndex(({ tierId }) => tierId === currentId) + 1;

export const getNextTiers = createSelector(
  [getLoyaltyTiers, getCurrentTierId],
  (tiers, currentId) => tiers.slice(countReached(tiers, currentId)),
);

const getReachedTiers = createSelector([getLoyaltyTiers, getCurrentTierId], (tiers, currentId) =>
  tiers.slice(0, countReached(tiers, currentId)),
);

export const getPreviousAndCurrentTierNames = createSelector([getReachedTiers], tiers =>
  tiers.map(({ tierName }) => tierName),
);

export const getIsUserInLastTier = (state: RootState) =>
  getLoyaltyTiers(state).at(-1)?.tierId === getCurrentTierId(state);

export const getIsCurrentAndEarnedTierEqual = (state: RootState) =>
  getCurrentTier(state)?.tierId === getCycleProgress(state).earnedTier;

export const getCurrentAndEarnedTierIsLastTier = (state: RootState) =>
  getIsUserInLastTier(state) && getIsCurrentAndEarnedTierEqual(state);

/** Those of the current tier first, then those of each tier below it. */
export const getCurrentBenefits = createSelector([getReachedTiers], tiers =>
  tiers.toReversed().flatMap(({ benefits }) => benefits ?? []),
);

/** Takes the title without its blanks, in any case. */
export const getBenefitByTitle =
  (state: RootState) =>
  (title?: string): LoyaltyTierBenefit | undefined => {
    const wanted = title?.toLocaleLowerCase();
    return getCurrentBenefits(state).find(
      benefit => benefit.title.replace(/\s/g, '').toLocaleLowerCase() === wanted,
    );
  };

// Group point challenges and the quest

const getGroupPointChallenges = (state: RootState) => state.loyalty.groupPointChallenges;

export const getMyGroupPointChallenges = createSelector([getGroupPointChallenges], challenges => ({
  ...challenges,
  data: challenges.data.filter(({ isOptedIn }) => isOptedIn),
}));

/** Looks at the clock whenever the store changes, and stays the same list while none has ended. */
const getOpenChallenges = lruMemoize(
  (state: RootState) =>
    getGroupPointChallenges(state).data.filter(
      ({ isOptedIn, endTime }) => !isOptedIn && !getGPCHasEnded(endTime),
    ),
  { equalityCheck: () => false, resultEqualityCheck: shallowEqual },
);

export const getJoinGroupPointChallenges = createSelector(
  [getGroupPointChallenges, getOpenChallenges],
  (challenges, data) => ({ ...challenges, data }),
);

export const getGPCLoadingStates = createSelector(
  [getGroupPointChallenges],
  ({ isFetching, isFetchingSharedInvite, errorMessage }) => ({
    isFetching,
    isFetchingSharedInvite,
    errorMessage,
  }),
);

export const getGPCByUuid = (uuid: string) => (state: RootState) =>
  getGroupPointChallenges(state).data.find(challenge => challenge.uuid === uuid);
export const getGPCFromInvite = (state: RootState) =>
  getGroupPointChallenges(state).challengeFromInvite;
export const getFirstGPCId = (state: RootState) =>
  getGroupPointChallenges(state).data.at(0)?.uuid ?? '';

export const getSixtyDayQuestStartDate = (state: RootState) =>
  state.loyalty.sixtyDayQuest.questStartDate;
export const getSixtyDayQuestLastEntryDate = (state: RootState) =>
  state.loyalty.sixtyDayQuest.questLastEntryDate;

// The toast after a payment

const isWorthAToast = ({ toastType, pointsEarned }: LoyaltyToastInfo = {}) =>
  toastType !== 'default' && !(toastType === 'points' && pointsEarned === '0');

/** The program tells of this payment, in place of the plain toast. */
export const showLoyaltyToastOnOrderPayment =
  (toastInfo?: LoyaltyToastInfo | null) => (state: RootState) =>
    getIsLoyaltyEnabled(state) && isWorthAToast(toastInfo ?? undefined);

export const showLoyaltyToastOnOrderACHPayment =
  (toastInfo?: LoyaltyToastInfo | null) => (state: RootState) =>
    getLoyaltyV2PaymentSuccessToastACHEnabled(state) && isWorthAToast(toastInfo ?? undefined);

// The banner among a category's events

const getBanner = createSelector(
  [(state: RootState) => getFeatureFlags(state)['loyalty-in-promo-banner']],
  record => ({
    categories: Array.isArray(record?.categories) ? (record.categories as unknown[]) : [],
    event: {
      id: '-1',
      url: asText(record?.url) ?? '',
      type: 'loyalty',
      imageUrl: asText(record?.imageUrl) ?? '',
    },
  }),
);

/** Invites who isn't a member yet. Follows the flag's fields, not whether it is on. */
export const getLoyaltyEventByCategory = (state: RootState) => (categoryId: string | number) => {
  const { categories, event } = getBanner(state);
  const isInvited = getIsLoyaltyEnabled(state) && !getIsEnrolled(state);
  return isInvited && categories.includes(categoryId) ? event : null;
};
