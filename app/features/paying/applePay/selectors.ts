/*
 * Answers what the wallet may be used for, by joining the availability that the last device check
 * stored with the feature flags as they stand now. Two uses are told apart, as a standard method
 * and for paying at once, and each has its own flag beneath a shared one. The merchant account is
 * chosen here as well.
 */
import { settings } from '#/core/config/settings';
import {
  isAnalyticsEnabledForFeatureFlag,
  isFeatureFlagEnabled,
} from '#/core/featureFlags/readFlags';
import type { RootState } from '#/core/state/types';
import {
  APPLE_PAY_AVAILABLE,
  APPLE_PAY_AVAILABLE_NO_PAYMENT_METHOD,
  APPLE_PAY_NOT_AVAILABLE,
} from './constants';

type Check = (state: RootState) => boolean;

/**
 * Joins two checks into one; the second isn't run when the first is false.
 */
const both =
  (first: Check, second: Check): Check =>
  state =>
    first(state) && second(state);

export const getApplePayAvailability = (state: RootState) => state.applePay.applePayAvailability;
export const getShowApplePayToolTip = (state: RootState) => state.applePay.showApplePayToolTip;
export const getApplePayPaymentRoutingConfig = (state: RootState) =>
  state.applePay.paymentRoutingConfig;

/**
 * True with or without a usable card; the two selectors below split it into those cases.
 */
export const getIsApplePayPossible: Check = state =>
  getApplePayAvailability(state) !== APPLE_PAY_NOT_AVAILABLE;
export const getIsApplePayPossibleAndUsable: Check = state =>
  getApplePayAvailability(state) === APPLE_PAY_AVAILABLE;
export const getIsApplePayPossibleButNotUsable: Check = state =>
  getApplePayAvailability(state) === APPLE_PAY_AVAILABLE_NO_PAYMENT_METHOD;

/**
 * The master flag: when it is off, both uses below are off whatever their own flags say.
 */
export const isApplePayFeaturedEnabled: Check = state =>
  isFeatureFlagEnabled(state, 'apple-pay-servicing');
/** As a stored or preferred method. */
export const isApplePayStandardEnabled = both(isApplePayFeaturedEnabled, state =>
  isFeatureFlagEnabled(state, 'apple-pay-standard'),
);
/** To pay an amount now. */
export const isApplePayPayNowEnabled = both(isApplePayFeaturedEnabled, state =>
  isFeatureFlagEnabled(state, 'apple-pay-pay-now'),
);

/** Whether payments go through the first of the two merchant accounts. */
export const isWorldPayFeatureEnabled: Check = state =>
  isFeatureFlagEnabled(state, 'apple-pay-world-pay');
export const getLogWorldPayFeature: Check = state =>
  isAnalyticsEnabledForFeatureFlag(state, 'apple-pay-world-pay');

/**
 * Both the sheet and the routing depend on the merchant, so a routing fetched for one account
 * doesn't belong to the other.
 */
export const getApplePayMerchantIdentifier = (state: RootState) =>
  isWorldPayFeatureEnabled(state)
    ? settings.applePayWorldPayMerchantId
    : settings.applePayStripeMerchantId;

/**
 * Possible means that the wallet can be used or at least set up. With the availability
 * "availableNoUsablePaymentMethod" and the flags on, this is true, the next one is false and the
 * third is true.
 */
export const getIsApplePayStandardPossible = both(getIsApplePayPossible, isApplePayStandardEnabled);
export const getIsApplePayStandardPossibleAndUsable = both(
  getIsApplePayPossibleAndUsable,
  isApplePayStandardEnabled,
);
export const getIsApplePayStandardPossibleButNotUsable = both(
  getIsApplePayPossibleButNotUsable,
  isApplePayStandardEnabled,
);
export const getIsApplePayPayNowPossibleAndUsable = both(
  getIsApplePayPossibleAndUsable,
  isApplePayPayNowEnabled,
);
export const getIsApplePayPayNowPossibleButNotUsable = both(
  getIsApplePayPossibleButNotUsable,
  isApplePayPayNowEnabled,
);

/**
 * The stored preference alone isn't enough: if the card leaves the wallet or a flag goes off, this
 * turns false while the stored value stays.
 */
export const getIsApplePayPreferredPaymentMethod: Check = state =>
  state.cards.preferredPaymentMethod === 'APPLE_PAY' &&
  getIsApplePayStandardPossibleAndUsable(state);
