/*
 * Answers whether Apple Pay can be used and how the merchant account flag stands, from the store
 * alone.
 */
import { isAnalyticsEnabledForFeatureFlag, isFeatureFlagEnabled } from '../featureFlags/readFlags';
import type { RootState } from '../state/types';
import { APPLE_PAY_AVAILABLE, type ApplePayAvailability } from './constants';

/**
 * The slice is optional in the type, so a state without it reads as not available.
 */
interface ApplePaySlice {
  applePay?: { applePayAvailability: ApplePayAvailability };
}

export const getIsApplePayPossibleAndUsable = (state: RootState & ApplePaySlice): boolean =>
  state.applePay?.applePayAvailability === APPLE_PAY_AVAILABLE;

/** Whether payments go through the first of the two merchant accounts. */
export const isWorldPayFeatureEnabled = (state: RootState): boolean =>
  isFeatureFlagEnabled(state, 'apple-pay-world-pay');

/**
 * Same flag as above, but asks whether its analytics are on.
 */
export const getLogWorldPayFeature = (state: RootState): boolean =>
  isAnalyticsEnabledForFeatureFlag(state, 'apple-pay-world-pay');
