import type { RootState } from '../state/types';
import { MEMBERSHIP_STATUS } from './constants';

export const getIsInMembershipWaitlist = (state: RootState) => state.membership.isInWaitlist;

export const getMembershipStatus = (state: RootState) => state.membership.status;

export const getMembershipEligiblePlan = (state: RootState) =>
  state.membership.eligiblePlans?.at(0);

export const getIsMembershipPendingConfirmation = (state: RootState) =>
  getMembershipStatus(state) === MEMBERSHIP_STATUS.ACTIVE_PENDING_CONFIRMATION;
