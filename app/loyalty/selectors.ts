import { getIsGuest } from '../device/selectors';
import { isFeatureFlagEnabled } from '../featureFlags/readFlags';
import type { RootState } from '../shell/types';

interface LoyaltySlice {
  loyalty?: {
    isHeldOut?: boolean;
    status?: { isEnrolled?: boolean; isHeldoutFrom60DaysQuest?: boolean };
  };
}

/** Consumers count as held out of the programme until it is known that they aren't. */
export const getIsLoyaltyEnabled = (state: RootState & LoyaltySlice): boolean =>
  isFeatureFlagEnabled(state, 'loyalty-program-v2') &&
  (getIsGuest(state) || !(state.loyalty?.isHeldOut ?? true));

export const getLoyaltyV2NotificationIndicatorEnabled = (state: RootState): boolean =>
  getIsLoyaltyEnabled(state) && isFeatureFlagEnabled(state, 'loyalty-v2-notifications-indicator');

export const getIsEnrolled = (state: RootState & LoyaltySlice): boolean =>
  state.loyalty?.status?.isEnrolled ?? false;

/** Consumers count as held out until a loaded status says otherwise. */
export const getIsHeldOutFromSixtyDayQuest = (state: RootState & LoyaltySlice): boolean =>
  state.loyalty?.status?.isHeldoutFrom60DaysQuest ?? true;
