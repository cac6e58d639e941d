import { createSelector } from 'reselect';

import { CURRENCY_CODE_BY_COUNTRY_CODE } from '#/core/constants/currencies';
import { isFeatureFlagEnabled } from '#/core/featureFlags/readFlags';
import { getMembershipWaitlistEnabled } from '#/core/featureFlags/selectors';
import type { MoneyToShow } from '#/core/i18n/money';
import type { RootState } from '#/core/state/types';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { MEMBERSHIP_STATUS } from './constants';

const {
  ACTIVE,
  ACTIVE_PENDING_CONFIRMATION,
  PENDING_CANCELLATION,
  USER_CANCELLED,
  PAYMENT_OVERDUE,
} = MEMBERSHIP_STATUS;

const MANAGEABLE: (string | null)[] = [
  ACTIVE,
  ACTIVE_PENDING_CONFIRMATION,
  PENDING_CANCELLATION,
  USER_CANCELLED,
  PAYMENT_OVERDUE,
];

export const getMembershipEnabled = (state: RootState): boolean =>
  isFeatureFlagEnabled(state, 'membership-enabled') ||
  (getMembershipWaitlistEnabled(state) && state.membership.isInWaitlist);

export const getMembershipMyLumoraSignUp = (state: RootState): boolean =>
  getMembershipEnabled(state) && isFeatureFlagEnabled(state, 'membership-my-lumora-sign-up');

/** Null as long as it isn't known. */
export const getMembershipStatus = (state: RootState) => state.membership.status ?? null;

/** On the account tab. */
export const getIsMembershipOffered = (state: RootState) =>
  getMembershipMyLumoraSignUp(state) && getMembershipStatus(state) === MEMBERSHIP_STATUS.INACTIVE;

export const getMembershipEligiblePlan = (state: RootState) =>
  state.membership.eligiblePlans?.at(0);

export const getMembershipSubscribedDate = (state: RootState) => state.membership.subscribedOn;
export const getMembershipCancelledDate = (state: RootState) => state.membership.cancelledOn;
export const getMembershipReeligibleDate = (state: RootState) => state.membership.reeligibleDate;
export const getMembershipNextDueDate = (state: RootState) => state.membership.nextDueDate;
export const getMembershipValidUntil = (state: RootState) => state.membership.validUntil;

const getNothing = createSelector([getCountryCode], country => ({
  amount: 0,
  currency: CURRENCY_CODE_BY_COUNTRY_CODE[country],
}));

/** A member's own price, else the one on offer. */
export const getMembershipPrice = (state: RootState): MoneyToShow =>
  state.membership.enrolledPlan?.priceValue ??
  getMembershipEligiblePlan(state)?.priceValue ??
  getNothing(state);

export const getMembershipPriceDescription = (state: RootState) =>
  getMembershipEligiblePlan(state)?.price ?? '';

export const getBillingCheckoutFormURL = (state: RootState) =>
  state.membership.billingCheckoutFormUrl;

export const getMembershipInvoices = (state: RootState) => state.membership.invoices;

/** There is, or was, something to look after. */
export const getIsMembershipManageable = (state: RootState) =>
  MANAGEABLE.includes(getMembershipStatus(state));

export const getIsMembershipPendingConfirmation = (state: RootState) =>
  getMembershipStatus(state) === ACTIVE_PENDING_CONFIRMATION;
