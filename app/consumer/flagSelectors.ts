/*
 * Combines feature flags with facts about the consumer, such as guest status, country, waitlist or
 * holdout group. Each selector is a plain function of the state that returns a boolean and keeps
 * no cache.
 */
import { getIsGuest } from '../device/selectors';
import { isFeatureFlagEnabled } from '../featureFlags/readFlags';
import {
  getCountryCodesByRegion,
  getIsSixtyDayQuestMobileFlagEnabled,
  getMembershipWaitlistEnabled,
} from '../featureFlags/selectors';
import { getRegionFromCountryCode } from '../helpers/region';
import { getIsHeldOutFromSixtyDayQuest } from '../loyalty/selectors';
import { getIsInMembershipWaitlist } from '../membership/selectors';
import type { RootState } from '../state/types';
import { getCountryCode } from './selectors';

// These depend on who uses the app as well. Other features' selectors build on the plain flags, never on these.

export const getGhostCardStoresEnabled = (state: RootState): boolean =>
  !getIsGuest(state) && isFeatureFlagEnabled(state, 'ghost-card-stores');

/**
 * Needs both the flag and a country that maps to EUROPE under the region lists in the state.
 */
export const getIsPrivacyScreenEnabled = (state: RootState): boolean =>
  isFeatureFlagEnabled(state, 'privacy-cookies-screen') &&
  getRegionFromCountryCode(getCountryCode(state), getCountryCodesByRegion(state)) === 'EUROPE';

/**
 * Either way is enough: the general flag, or the waitlist flag together with a place on the
 * waitlist. Being on the list counts for nothing while the waitlist flag is off.
 */
export const getMembershipEnabled = (state: RootState): boolean =>
  isFeatureFlagEnabled(state, 'membership-enabled') ||
  (getMembershipWaitlistEnabled(state) && getIsInMembershipWaitlist(state));

export const getMembershipMyLumoraSignUp = (state: RootState): boolean =>
  getMembershipEnabled(state) && isFeatureFlagEnabled(state, 'membership-my-lumora-sign-up');

/**
 * A consumer in the holdout group gets false even with the flag on.
 */
export const getIsSixtyDayQuestEnabled = (state: RootState): boolean =>
  getIsSixtyDayQuestMobileFlagEnabled(state) && !getIsHeldOutFromSixtyDayQuest(state);
