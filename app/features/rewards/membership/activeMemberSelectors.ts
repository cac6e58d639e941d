import { settings } from '#/core/config/settings';
import type { RootState } from '#/core/state/types';
import { MEMBERSHIP_STATUS } from './constants';
import { getMembershipEnabled, getMembershipStatus } from './selectors';

const { ACTIVE, PENDING_CANCELLATION, PAYMENT_OVERDUE } = MEMBERSHIP_STATUS;
const SHOWN_AS_ACTIVE: (string | null)[] = [ACTIVE, PENDING_CANCELLATION, PAYMENT_OVERDUE];

export const getShouldShowMemberActive = (state: RootState) =>
  getMembershipEnabled(state) && SHOWN_AS_ACTIVE.includes(getMembershipStatus(state));

/** What texts call the service card: a member's carries the membership's name. */
export const getActiveLumoraCardName = (state: RootState) =>
  getShouldShowMemberActive(state)
    ? `${settings.appName} ${settings.membershipName}`
    : settings.appName;
