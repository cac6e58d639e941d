import type { RootState } from '../state/types';

interface MembershipSlice {
  membership?: { isInWaitlist?: boolean; status?: string };
}

export const getIsInMembershipWaitlist = (state: RootState & MembershipSlice): boolean =>
  Boolean(state.membership?.isInWaitlist);

export const getMembershipStatus = (state: RootState & MembershipSlice): string | undefined =>
  state.membership?.status;
