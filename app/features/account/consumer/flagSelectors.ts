import { isFeatureFlagEnabled } from '#/core/featureFlags/readFlags';
import {
  getCountryCodesByRegion,
  getIsSixtyDayQuestMobileFlagEnabled,
  getMembershipWaitlistEnabled,
} from '#/core/featureFlags/selectors';
import { getRegionFromCountryCode } from '#/core/helpers/region';
import type { RootState } from '#/core/state/types';
import { getIsHeldOutFromSixtyDayQuest } from '#/features/rewards/loyalty/selectors';
import { getIsInMembershipWaitlist } from '#/features/rewards/membership/selectors';
import { getIsGuest } from '#/features/service/device/selectors';
import { getCountryCode } from './selectors';

// These depend on who uses the app as well. Other features' selectors build on the plain flags, never on these.

export const getGhostCardStoresEnabled = (state: RootState): boolean =>
  !getIsGuest(state) && isFeatureFlagEnabled(state, 'ghost-card-stores');

export const getIsPrivacyScreenEnabled = (state: RootState): boolean =>
  isFeatureFlagEnabled(state, 'privacy-cookies-screen') &&
  getRegionFromCountryCode(getCountryCode(state), getCountryCodesByRegion(state)) === 'EUROPE';

export const getMembershipEnabled = (state: RootState): boolean =>
  isFeatureFlagEnabled(state, 'membership-enabled') ||
  (getMembershipWaitlistEnabled(state) && getIsInMembershipWaitlist(state));

export const getMembershipMyLumoraSignUp = (state: RootState): boolean =>
  getMembershipEnabled(state) && isFeatureFlagEnabled(state, 'membership-my-lumora-sign-up');

export const getIsSixtyDayQuestEnabled = (state: RootState): boolean =>
  getIsSixtyDayQuestMobileFlagEnabled(state) && !getIsHeldOutFromSixtyDayQuest(state);
