/*
 * Answers questions about the loyalty program from the store: whether it is on, which parts of it
 * are, and where the consumer stands. The gates build on one another, from the program's flag,
 * through guest and hold-out checks, to a flag for the single feature. Data that hasn't arrived is
 * covered by defaults, which differ from selector to selector. The tier names are memoised with
 * reselect and run from the lowest tier up to the current one; an unknown tier gives index -1,
 * hence an empty slice.
 */
import { createSelector } from 'reselect';

import { getIsGuest } from '../device/selectors';
import { isFeatureFlagEnabled } from '../featureFlags/readFlags';
import { getCountryCode } from '../requests/context';
import type { RootState } from '../state/types';
import { isLoyaltyGiftCardMerchant } from './giftCards';
import type { ChangePaymentDateEntry, LoyaltyToastInfo } from './types';

/**
 * Any field may be missing, so the selectors below decide for themselves what absence means.
 */
interface LoyaltyStatus {
  currentTier?: string;
  isFetching?: boolean;
  errorMessage?: string | null;
  isEnrolled?: boolean;
  eligibleForGiftCard?: boolean;
  isHeldoutFrom60DaysQuest?: boolean;
  isHeldoutFromChallenges?: boolean;
}

interface LoyaltySlice {
  loyalty?: {
    isHeldOut?: boolean;
    changePaymentDate?: { content: ChangePaymentDateEntry[] } | null;
    status?: LoyaltyStatus;
    /** Lowest first. */
    tiers?: { tierId: string; tierName: string }[];
  };
}

type State = RootState & LoyaltySlice;

/**
 * The bare flag, with no regard to hold-outs. `getIsLoyaltyEnabled` is the fuller test.
 */
export const getLoyaltyProgramV2Enabled = (state: RootState): boolean =>
  isFeatureFlagEnabled(state, 'loyalty-program-v2');

/** Guests see the program; a consumer counts as held out until the device or the back-end says otherwise. */
export const getIsLoyaltyEnabled = (state: State): boolean =>
  getLoyaltyProgramV2Enabled(state) && (getIsGuest(state) || !(state.loyalty?.isHeldOut ?? true));

export const getLoyaltyV2GiftsCardsEnabled = (state: RootState): boolean =>
  getIsLoyaltyEnabled(state) && isFeatureFlagEnabled(state, 'loyalty-v2-gift-cards');

/**
 * A missing hold-out field counts as not held out here, the opposite of the sixty-day quest below.
 */
export const getLoyaltyV2PointChallengesEnabled = (state: State): boolean =>
  getIsLoyaltyEnabled(state) &&
  isFeatureFlagEnabled(state, 'loyalty-v2-point-challenges') &&
  !state.loyalty?.status?.isHeldoutFromChallenges;

export const getLoyaltyV2PointChallengesKevelEnabled = (state: RootState): boolean =>
  getLoyaltyV2PointChallengesEnabled(state) &&
  isFeatureFlagEnabled(state, 'loyalty-v2-point-challenges-kevel');

/**
 * Held out until the status says otherwise, so the quest doesn't appear before the status is
 * known.
 */
export const getIsHeldOutFromSixtyDayQuest = (state: State): boolean =>
  state.loyalty?.status?.isHeldoutFrom60DaysQuest ?? true;

export const getLoyaltyV2NotificationIndicatorEnabled = (state: RootState): boolean =>
  getIsLoyaltyEnabled(state) && isFeatureFlagEnabled(state, 'loyalty-v2-notifications-indicator');

export const getIsEnrolled = (state: State): boolean => state.loyalty?.status?.isEnrolled ?? false;

/**
 * Takes the merchant first and gives back a selector, a new function at each call. The country
 * comes from the request context, not from the state passed in.
 */
export const isEligibleForGiftCardAndNotEnrolled = (merchantId: number) => (state: State) =>
  isLoyaltyGiftCardMerchant(merchantId, getCountryCode()) &&
  getIsEligibleForGiftCard(state) &&
  !getIsEnrolled(state);

/**
 * Turns away the default type, and points where the amount is the string '0'; a tier or an offer
 * passes whatever its points. Callers turn null into undefined first, because the `{}` default
 * covers undefined alone and destructuring null would throw.
 */
const isWorthAToast = ({ toastType, pointsEarned }: LoyaltyToastInfo = {}) =>
  toastType !== 'default' && !(toastType === 'points' && pointsEarned === '0');

/** The program tells of this payment, in place of the plain toast. */
export const showLoyaltyToastOnOrderPayment =
  (toastInfo?: LoyaltyToastInfo | null) => (state: RootState) =>
    getIsLoyaltyEnabled(state) && isWorthAToast(toastInfo ?? undefined);

export const getLoyaltyV2PaymentSuccessToastACHEnabled = (state: RootState): boolean =>
  getIsLoyaltyEnabled(state) && isFeatureFlagEnabled(state, 'loyalty-v2-payment-success-toast-ach');

export const showLoyaltyToastOnOrderACHPayment =
  (toastInfo?: LoyaltyToastInfo | null) => (state: RootState) =>
    getLoyaltyV2PaymentSuccessToastACHEnabled(state) && isWorthAToast(toastInfo ?? undefined);

/**
 * One shared object, so that a missing status gives the same reference at each read. A fresh `{}`
 * would look like a change to a subscribed component and render it again.
 */
const NO_STATUS: LoyaltyStatus = {};

export const getLoyaltyStatus = (state: State) => state.loyalty?.status ?? NO_STATUS;

export const getLoyaltyPointsFromOrder = (state: RootState) => state.order.loyaltyPoints;

const NO_CONTENT: ChangePaymentDateEntry[] = [];

/**
 * `||` catches a disabled program as well as null or missing content, and all of them end in the
 * one shared empty list.
 */
export const getLoyaltyV2ChangePaymentSectionContent = (state: State) =>
  (getIsLoyaltyEnabled(state) && state.loyalty?.changePaymentDate?.content) || NO_CONTENT;

export const getIsEligibleForGiftCard = (state: State): boolean =>
  state.loyalty?.status?.eligibleForGiftCard ?? false;

/** None where the consumer's tier isn't among the tiers. */
export const getPreviousAndCurrentTierNames = createSelector(
  [(state: State) => state.loyalty?.tiers, (state: State) => getLoyaltyStatus(state).currentTier],
  (tiers = [], currentTier) =>
    tiers
      .slice(0, tiers.findIndex(({ tierId }) => tierId === currentTier) + 1)
      .map(({ tierName }) => tierName),
);
