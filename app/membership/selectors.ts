import type { RootState } from '../state/types';
import { MEMBERSHIP_STATUS } from './constants';

interface MembershipPlan {
  requiredSignupSteps: { idv: boolean; creditCheck: boolean };
}

interface MembershipSlice {
  membership?: { isInWaitlist?: boolean; status?: string; eligiblePlans?: MembershipPlan[] };
}

export const getIsInMembershipWaitlist = (state: RootState & MembershipSlice): boolean =>
  Boolean(state.membership?.isInWaitlist);

export const getMembershipStatus = (state: RootState & MembershipSlice): string | undefined =>
  state.membership?.status;

export const getMembershipEligiblePlan = (
  state: RootState & MembershipSlice,
): MembershipPlan | undefined => state.membership?.eligiblePlans?.[0];

export const getIsMembershipPendingConfirmation = (state: RootState) =>
  getMembershipStatus(state) === MEMBERSHIP_STATUS.ACTIVE_PENDING_CONFIRMATION;
